import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShimmerBoxProps } from './ShimmerBox';
import { SHADE_COLOR, SHADE_OPACITY, SWEEP_DURATION, shimmerBoxStyle } from './shimmerBoxStyle';

/** Stands where content is still loading. The browser moves the shade by itself, however busy the screens are. */
export const ShimmerBox = ({ width, height, borderRadius, color }: ShimmerBoxProps) => (
  <View
    style={[
      shimmerBoxStyle,
      { width, height },
      borderRadius !== undefined && { borderRadius },
      color !== undefined && { backgroundColor: color },
    ]}
  >
    <View style={styles.shade} />
  </View>
);

export default ShimmerBox;

const shadeColor = `color-mix(in srgb, ${SHADE_COLOR} ${100 * SHADE_OPACITY}%, transparent)`;

const sweep = {
  backgroundImage: `linear-gradient(to right, transparent, ${shadeColor})`,
  animationKeyframes: {
    from: { transform: 'translateX(-100%)' },
    to: { transform: 'translateX(200%)' },
  },
  animationDuration: `${SWEEP_DURATION}ms`,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as ViewStyle;

const styles = StyleSheet.create({
  /** Waits left of the box's own place. */
  shade: { ...sweep, position: 'absolute', right: 120, width: '100%', height: '100%' },
});
