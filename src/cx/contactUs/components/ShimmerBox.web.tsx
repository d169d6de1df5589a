import { StyleSheet, View, type ViewStyle } from 'react-native';
import { R } from '@/kits/znk';
import type { ShimmerBoxProps } from './ShimmerBox';

/** Stands where content is still loading. The browser moves the shade by itself, however busy the screens are. */
export const ShimmerBox = ({
  width,
  height,
  borderRadius = R.border.radius.default,
}: ShimmerBoxProps) => (
  <View style={[styles.box, { width, height, borderRadius }]}>
    <View style={styles.shade} />
  </View>
);

export default ShimmerBox;

const shadeColor = `color-mix(in srgb, ${R.color.uiDarkNeutral} ${100 * R.opacity.clear()}%, transparent)`;

const sweep = {
  backgroundImage: `linear-gradient(to right, transparent, ${shadeColor})`,
  animationKeyframes: {
    from: { transform: 'translateX(-100%)' },
    to: { transform: 'translateX(200%)' },
  },
  animationDuration: '1500ms',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as ViewStyle;

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    marginRight: R.spacing.xs,
    backgroundColor: R.color.uiLightStain,
  },
  /** Waits left of the box's own place. */
  shade: { ...sweep, position: 'absolute', right: 120, width: '100%', height: '100%' },
});
