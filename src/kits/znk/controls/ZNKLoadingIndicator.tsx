import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewProps } from 'react-native';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const { timing } = R.animation;

const DOT_SIZE = 12;
const REST_SCALE = 1 / 3;
const PEAK_SCALE = 1;
const easing = Easing.inOut(Easing.ease);

/** A browser leaves the animation to the script, and would show but one cycle of a native loop. */
const hasNativeDriver = () => typeof document === 'undefined';

/** How far a dot has grown at each moment of a cycle in which it swells once, `start` after the beginning. */
const swell = (start: number, cycle: number) => (progress: number) => {
  const step = (progress * cycle - start) / timing.normal;
  if (step <= 0 || step >= 2) return 0;
  return step < 1 ? easing(step) : 1 - easing(step - 1);
};

function createWave(count: number) {
  const scales = Array.from({ length: count }, () => new Animated.Value(REST_SCALE));
  const cycle = timing.instant * (count - 1) + 2 * timing.normal;
  const useNativeDriver = hasNativeDriver();
  let current: Animated.CompositeAnimation | undefined;

  /** One animation a dot and cycle, which the phone repeats by itself while the script is busy. */
  const loop = () =>
    Animated.parallel(
      scales.map((scale, index) =>
        Animated.loop(
          Animated.timing(scale, {
            toValue: PEAK_SCALE,
            duration: cycle,
            easing: swell(index * timing.instant, cycle),
            useNativeDriver,
          }),
        ),
      ),
    );

  /** Leads the dots from wherever they are through one cycle to their rest, where the loop begins. */
  const regather = () =>
    Animated.stagger(
      timing.instant,
      scales.map((scale) =>
        Animated.sequence(
          [PEAK_SCALE, REST_SCALE].map((toValue) =>
            Animated.timing(scale, { toValue, duration: timing.normal, easing, useNativeDriver }),
          ),
        ),
      ),
    );

  return {
    dots: scales.map((scale) => ({
      transform: [{ scale }],
      opacity: scale.interpolate({
        inputRange: [REST_SCALE, PEAK_SCALE],
        outputRange: [R.opacity.washedOut(), 1],
      }),
    })),
    start() {
      const isMoving = current !== undefined;
      current?.stop();
      current = isMoving ? Animated.sequence([regather(), loop()]) : loop();
      current.start();
    },
    stop() {
      current?.stop();
      current = undefined;
      for (const scale of scales) scale.setValue(REST_SCALE);
    },
  };
}

export interface LoadingIndicatorHandle {
  start: () => void;
  stop: () => void;
}

export interface ZNKLoadingIndicatorProps extends ViewProps {
  count?: number;
  /** Whether the dots move from the first moment. */
  autoplay?: boolean;
  color?: string;
  ref?: Ref<LoadingIndicatorHandle>;
}

export function ZNKLoadingIndicator({
  count = 3,
  autoplay = true,
  color,
  style,
  ref,
  ...rest
}: ZNKLoadingIndicatorProps) {
  const { tintPrimary } = useTheme();
  const [isAutomatic] = useState(autoplay);
  const wave = useMemo(() => createWave(count), [count]);

  useImperativeHandle(ref, () => ({ start: wave.start, stop: wave.stop }), [wave]);

  useEffect(() => {
    if (isAutomatic) wave.start();
    return wave.stop;
  }, [wave, isAutomatic]);

  return (
    <View accessibilityRole="progressbar" {...rest} style={[styles.row, style]}>
      {wave.dots.map((dot, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place in the row
          key={index}
          style={[styles.dot, { backgroundColor: color || tintPrimary }, dot]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
});
