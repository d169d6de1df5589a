import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { hasNativeDriver } from '@/kits/common/motion/hasNativeDriver';
import { R } from '@/kits/znk';

export interface ShimmerBoxProps {
  width: number;
  height?: number;
  borderRadius?: number;
}

const SWEEP_DURATION = 1500;
/** How far the shade waits left of the box's own place. */
const LEAD = 120;

/** Stands where content is still loading. */
export function ShimmerBox({
  width,
  height,
  borderRadius = R.border.radius.default,
}: ShimmerBoxProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const sweep = Animated.timing(progress, {
      toValue: 1,
      duration: SWEEP_DURATION,
      useNativeDriver: hasNativeDriver(),
    });
    const loop = Animated.loop(sweep);
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-width, 2 * width],
  });
  return (
    <View style={[styles.box, { width, height, borderRadius }]}>
      <Animated.View style={[styles.shade, { width, height, transform: [{ translateX }] }]}>
        <GradientFill stops={shade} />
      </Animated.View>
    </View>
  );
}

export default ShimmerBox;

const shade = [
  { at: 0, color: R.color.uiLightPrimary, opacity: 0 },
  { at: 1, color: R.color.uiDarkNeutral, opacity: R.opacity.clear() },
];

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    marginRight: R.spacing.xs,
    backgroundColor: R.color.uiLightStain,
  },
  shade: { position: 'absolute', right: LEAD },
});
