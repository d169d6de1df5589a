import { StyleSheet, View } from 'react-native';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { raised } from '@/kits/common/raised';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';

/** Lies over the lower right corner of a page. */
export const VacationScrollToTopButton = ({ onPress }: { onPress: () => void }) => (
  <ZNKTouchableWrapper
    accessibilityLabel={getText('hashtag_lp_scroll_to_top_button')}
    // The button leaves at the top, and something else may stand under it.
    onPress={givingWay(onPress)}
  >
    <View style={styles.button}>
      <ChevronUpIcon width={24} height={24} accentColor={color.uiLightPrimary} />
    </View>
  </ZNKTouchableWrapper>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  button: {
    ...raised(4),
    position: 'absolute',
    right: spacing.m,
    bottom: spacing.xl,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.uiBluePrimary,
  },
});
