import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';

interface HeaderProps {
  title: string;
  subtitle?: string;
  onClose: () => void;
}

interface VacationFullScreenModalProps extends HeaderProps {
  isVisible: boolean;
  /** Built anew at each opening. */
  children?: ReactNode;
}

/** A sheet over the whole screen with a list or a detail in it. */
export const VacationFullScreenModal = ({
  isVisible,
  children,
  ...header
}: VacationFullScreenModalProps) => (
  <FullScreenModal isVisible={isVisible} onCloseButtonPress={header.onClose}>
    <View style={styles.page}>
      <View style={[styles.statusBar, { height: ZNKUtil.getStatusBarHeight() }]} />
      <VacationFullScreenModalHeader {...header} />
      {isVisible && children}
    </View>
  </FullScreenModal>
);

export function VacationFullScreenModalHeader({ title, subtitle, onClose }: HeaderProps) {
  return (
    <View style={styles.header}>
      <ZNKTouchableWrapper accessibilityLabel={getText('general_button_close')} onPress={onClose}>
        <View style={styles.side}>
          <CloseIcon width={24} height={24} accentColor={color.uiBluePrimary} />
        </View>
      </ZNKTouchableWrapper>
      <View style={styles.middle}>
        <ZNKText {...useOverlayTitle()} variant="title-2" numberOfLines={1}>
          {title}
        </ZNKText>
        {subtitle ? (
          <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </ZNKText>
        ) : null}
      </View>
      <View style={styles.side} />
    </View>
  );
}

const { border, color } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  statusBar: { backgroundColor: color.uiBluePrimary },
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: border.width.thick,
    borderBottomColor: color.borderSubtle,
    backgroundColor: color.uiLightPrimary,
  },
  side: { width: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
  middle: { flexShrink: 1, alignItems: 'center' },
  subtitle: { textAlign: 'center' },
});
