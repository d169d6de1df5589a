import type { Animated } from 'react-native';

/**
 * The transform of a picture above a page that scrolls: it moves at half the page's speed, and grows while the
 * page is pulled down, so that its upper edge stays where it is.
 */
export const getBouncyHeaderTransformValue = (scrollY: Animated.Value, headerHeight: number) => [
  {
    translateY: scrollY.interpolate({
      inputRange: [-headerHeight, 0, 1],
      outputRange: [-headerHeight / 2, 0, 0.5],
    }),
  },
  {
    scale: scrollY.interpolate({
      inputRange: [-headerHeight, 0, 1],
      outputRange: [2, 1, 1],
    }),
  },
];
