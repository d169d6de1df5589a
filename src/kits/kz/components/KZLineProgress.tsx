import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type EasingFunction,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { easingOf } from '../theme/easingOf';
import type { KZPrimitives } from '../theme/KZPrimitives';
import { useKZTheme } from '../theme/useKZTheme';
import { KZText } from './KZText';

type BrandColor = Exclude<keyof KZPrimitives['KZBrand'], 'actionRadius'>;

/** From a part of the rail to a width. */
const share = { inputRange: [0, 1], outputRange: ['0%', '100%'] };

interface KZLineProgressProps {
  /** Without a number something is on its way, and nobody knows how far. */
  currentPercentage?: number;
  showPercentage?: boolean;
  customColor?: BrandColor;
  style?: StyleProp<ViewStyle>;
}

export function KZLineProgress({
  currentPercentage,
  showPercentage = true,
  customColor,
  style,
}: KZLineProgressProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const color = customColor
    ? KZPrimitives.KZBrand[customColor]
    : KZComponents.KZUiIndicatorLoaderProgressBgcolor;
  const isKnown = typeof currentPercentage === 'number' && !Number.isNaN(currentPercentage);
  const percentage = isKnown ? Math.round(currentPercentage) : undefined;
  const text = `${percentage}%`;
  const fill = useAnimatedTowards(isKnown ? currentPercentage / 100 : -1, {
    duration: KZPrimitives.KZAnimation.duration.instant,
    easing: Easing.linear,
  });
  return (
    <View style={[styles.row, style]}>
      <View style={styles.column}>
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={spokenLabel('loading')}
          accessibilityState={{ busy: !isKnown }}
          accessibilityValue={{ min: 0, max: 100, now: percentage }}
          style={[styles.rail, { backgroundColor: KZComponents.KZUiIndicatorLoaderRailsBgcolor }]}
        >
          {isKnown ? (
            <Animated.View
              style={[
                styles.bar,
                {
                  backgroundColor: color,
                  width: fill.interpolate({ ...share, extrapolate: 'clamp' }),
                },
              ]}
            />
          ) : (
            <Sweep color={color} />
          )}
        </View>
        {isKnown && showPercentage && (
          <KZText variant="uiSmall" style={styles.percentage}>
            {text}
          </KZText>
        )}
      </View>
    </View>
  );
}

const FIRST_DURATION = 1800;

/** Two bars that run across the rail one after the other, again and again. */
function Sweep({ color }: { color: string }) {
  const { transition } = useKZTheme().KZPrimitives.KZAnimation;
  const [railWidth, setRailWidth] = useState(0);
  const [first] = useState(() => new Animated.Value(0));
  const [secondLength] = useState(() => new Animated.Value(0));
  const [secondShift] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const run = (value: Animated.Value, duration: number, easing: EasingFunction, delay = 0) =>
      Animated.timing(value, { toValue: 1, duration, easing, delay, useNativeDriver: false });
    const bounce = easingOf(transition.easeOutBounce);
    const loop = Animated.loop(
      Animated.parallel([
        run(first, FIRST_DURATION, Easing.linear),
        run(secondLength, 600, bounce, FIRST_DURATION),
        run(secondShift, 600, bounce, FIRST_DURATION + 100),
      ]),
    );
    loop.start();
    return () => loop.stop();
  }, [first, secondLength, secondShift, transition]);

  const along = (start: string, arrival: string, end: string) =>
    first.interpolate({ inputRange: [0, 0.6, 1], outputRange: [start, arrival, end] });
  return (
    <View
      onLayout={({ nativeEvent }) => setRailWidth(nativeEvent.layout.width)}
      style={StyleSheet.absoluteFill}
    >
      <Animated.View
        style={[
          styles.bar,
          {
            backgroundColor: color,
            width: along('0%', '90%', '90%'),
            marginLeft: along('-35%', '60%', '100%'),
          },
        ]}
      />
      <Animated.View
        style={[
          styles.bar,
          {
            backgroundColor: color,
            width: secondLength.interpolate(share),
            transform: [{ translateX: Animated.multiply(secondShift, railWidth) }],
          },
        ]}
      />
    </View>
  );
}

const RADIUS = 200;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  column: { flex: 1 },
  rail: { height: 4, overflow: 'hidden', borderRadius: RADIUS },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: RADIUS },
  percentage: { textAlign: 'right' },
});
