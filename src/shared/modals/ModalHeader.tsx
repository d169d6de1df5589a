import { StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { color, spacing } = appResources;

interface ModalHeaderProps {
  title?: string;
  themeColor?: string;
  onCloseButtonPress?: () => void;
}

/** The coloured top of a full-screen modal: what lies under the status bar, then title and close button. */
export function ModalHeader({ title, themeColor, onCloseButtonPress }: ModalHeaderProps) {
  return (
    <View style={{ backgroundColor: themeColor, paddingTop: ZNKUtil.getStatusBarHeight() }}>
      <View style={[styles.bar, { height: ZNKUtil.getNavBarHeight() }]}>
        <ZNKText {...useOverlayTitle()} variant="title-1" numberOfLines={1} style={styles.title}>
          {title}
        </ZNKText>
        <ZNKTouchableWrapper
          smartKey="close_modal"
          accessibilityLabel={getText('general_button_close')}
          hitSlop={touchMargin}
          onPress={() => onCloseButtonPress?.()}
        >
          <CloseIcon width={28} height={28} accentColor={color.uiLightPrimary} />
        </ZNKTouchableWrapper>
      </View>
    </View>
  );
}

const touchMargin = { top: 8, right: 8, bottom: 8, left: 8 };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.m,
    paddingRight: spacing.s,
  },
  title: { flex: 1, marginRight: spacing.m, color: color.uiLightPrimary },
});
