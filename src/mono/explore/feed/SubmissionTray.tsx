import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import type { SubmissionEntryPoint } from './useSubmissionMode';

interface SubmissionTrayProps {
  isOpen: boolean;
  entryPoints: SubmissionEntryPoint[];
  onClose: () => void;
  onTypePressed?: (type: string) => void;
}

/** Asks what kind of post it shall be. */
export function SubmissionTray({
  isOpen,
  entryPoints,
  onClose,
  onTypePressed,
}: SubmissionTrayProps) {
  const choose = ({ type, deeplink }: SubmissionEntryPoint) =>
    interactionHelpers.runAfterModalClose(onClose, () => {
      deepLinkOpener.openURL(deeplink);
      onTypePressed?.(type);
    });
  return (
    <BottomSheet
      variant="tray"
      isVisible={isOpen}
      onClose={onClose}
      title={getText('explore_feed_submission_title')}
      withCloseButton
    >
      <ScrollView
        contentContainerStyle={{ paddingBottom: ZNKUtil.isIphoneX() ? spacing.xl : spacing.m }}
      >
        {entryPoints.map((entryPoint) => (
          <ZNKTouchableWrapper key={entryPoint.type} onPress={() => choose(entryPoint)}>
            <View style={styles.row}>
              <ImageWithFallback
                source={{ uri: entryPoint.image }}
                style={styles.picture}
                containerStyle={styles.pictureBox}
              />
              <ZNKText variant="ui-baseline" style={styles.label}>
                {entryPoint.label}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const { border, color, spacing } = appResources;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.m,
    borderTopWidth: border.width.bold,
    borderColor: color.uiLightStain,
  },
  picture: { width: 20, height: 20 },
  pictureBox: { backgroundColor: color.uiLightPrimary },
  label: { flexShrink: 1, marginLeft: spacing.xs },
});
