import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';

interface VacationBookmarkTooltipProps {
  visible: boolean;
  dismiss: () => void;
}

/** Points at the save button in the header, until the next press. */
export const VacationBookmarkTooltip = ({ visible, dismiss }: VacationBookmarkTooltipProps) => (
  <FullScreenModal visible={visible} animationType="fade" onCloseButtonPress={dismiss}>
    <Bubble />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={getText('general_button_close')}
      onPress={dismiss}
      style={StyleSheet.absoluteFill}
    />
  </FullScreenModal>
);

function getTop(): number {
  if (!isiOS()) return 42;
  return ZNKUtil.isIphoneX() ? 78 : 54;
}

function Bubble() {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.box, { top: getTop(), width: 0.722 * width }]}>
      <View style={styles.tip} />
      <View style={styles.bubble}>
        <ZNKText {...useOverlayTitle()} variant="ui-small" ink="white">
          {getText('vacation_tooltip_bookmark')}
        </ZNKText>
      </View>
    </View>
  );
}

const { color, spacing } = appResources;

// Where a coloured border meets two transparent ones, it ends in a tip.
const styles = StyleSheet.create({
  box: { position: 'absolute', right: 36, alignItems: 'flex-end' },
  tip: {
    width: 0,
    height: 0,
    marginRight: 27,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderColor: 'transparent',
    borderBottomColor: color.uiDarkPrimary,
  },
  bubble: {
    alignSelf: 'stretch',
    padding: spacing.s,
    borderRadius: 8,
    backgroundColor: color.uiDarkPrimary,
  },
});
