import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { openDocInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import type { DocumentList } from './consentDisplay';

interface DocumentListTrayProps {
  show: boolean;
  detailInfo?: DocumentList;
  onClose: () => void;
}

/** The documents of an insurer. Each opens above the tray, which stays. */
export function DocumentListTray({ show, detailInfo, onClose }: DocumentListTrayProps) {
  const { height } = useWindowDimensions();
  return (
    <BottomSheet
      variant="tray"
      isVisible={show && detailInfo !== undefined}
      title={detailInfo?.title}
      onClose={onClose}
    >
      <ScrollView style={{ maxHeight: height / 2 }} contentContainerStyle={styles.list}>
        {detailInfo?.documents?.map(({ label, icon, documentUrl }, index) => (
          <ZNKTouchableWrapper
            // biome-ignore lint/suspicious/noArrayIndexKey: the documents stay as they are.
            key={index}
            onPress={() => openDocInAppBrowser(documentUrl)}
          >
            <View style={styles.row}>
              <ZNKText variant="ui-small" ink="primary-interactive" style={styles.label}>
                {label}
              </ZNKText>
              {icon ? (
                <CdnImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
              ) : null}
            </View>
          </ZNKTouchableWrapper>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  list: { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  label: { flex: 1 },
  icon: { width: 24, height: 24 },
});
