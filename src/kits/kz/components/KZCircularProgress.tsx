/*
 * Draws a small progress ring that spins until there is progress and then covers the matching
 * share. Two animated values move it: `turn` rotates the drawing and `arc` sets the covered part.
 * While `isSpinning` holds, the first effect moves both, in a loop or back to 0 once progress
 * comes. When that return has ended the state changes, and the second effect takes over `arc`. A
 * determinate ring skips the first phase.
 */
import { Component, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { clamp } from '@/kits/common/clamp';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { useKZTheme } from '../theme/useKZTheme';
import { KZText } from './KZText';

const SIZE = 20;
/**
 * The radius of 8 and half the stroke, 2, make 10, which is half of `SIZE`. A larger radius or
 * stroke would be cut off at the edge.
 */
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: 8, strokeWidth: 4, fill: 'none' };
/**
 * About 50.27. The dash and the space after it are each this long, so an offset of 0 shows the
 * whole ring, one length shows nothing, and two lengths show the whole ring again.
 */
const CIRCUMFERENCE = 2 * Math.PI * ring.r;
const SPIN_DURATION = 2000;

interface ArcProps {
  color: string;
  /** The length that is left out. */
  gap: number;
}

/** Runs clockwise from the rightmost point. An animation can move only what a class draws. */
class Arc extends Component<ArcProps> {
  render() {
    const { color, gap } = this.props;
    return (
      <Circle
        {...ring}
        stroke={color}
        strokeLinecap="round"
        strokeDasharray={CIRCUMFERENCE}
        strokeDashoffset={gap}
      />
    );
  }
}

const AnimatedArc = Animated.createAnimatedComponent(Arc);

/** Returns how to stop it. */
function start(motion: Animated.CompositeAnimation, onEnd?: () => void) {
  // A motion that is stopped reports `finished` as false, so `onEnd` runs only after a motion that
  // reached its end, not after a cleanup.
  motion.start(({ finished }) => finished && onEnd?.());
  return () => motion.stop();
}

interface KZCircularProgressProps {
  /** In percent. */
  currentProgress?: number;
  /** Shows the progress from the start; else the ring spins until there is some. */
  determinate?: boolean;
  color?: string;
  showProgressNumber?: boolean;
  testID?: string;
}

export function KZCircularProgress({
  currentProgress = 0,
  determinate = false,
  color,
  showProgressNumber = false,
  testID,
}: KZCircularProgressProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { instant, quick } = KZPrimitives.KZAnimation.duration;
  // `determinate` counts at the first render only. Nothing sets this back to true, so a ring that
  // has stopped spinning stays that way.
  const [isSpinning, setIsSpinning] = useState(!determinate);
  // `|| 0` also turns NaN into 0. Progress of 33.6 is written as 34 but covers 0.336 of the ring.
  const percentage = Math.round(currentProgress || 0);
  const share = clamp((currentProgress || 0) / 100, 0, 1);
  /** The part of the ring that is covered; from -1 to 0 it shrinks from the whole ring to nothing. */
  const [arc] = useState(() => new Animated.Value(determinate ? share : -1));
  const [turn] = useState(() => new Animated.Value(0));

  // The effect depends on this flag and not on `share`, so further progress during the return to
  // zero does not restart it.
  const hasProgress = share > 0;
  useEffect(() => {
    if (!isSpinning) return;
    const moveBoth = (toValue: number, duration: number) =>
      Animated.parallel(
        [turn, arc].map((value) =>
          Animated.timing(value, {
            toValue,
            duration,
            easing: Easing.linear,
            useNativeDriver: false,
          }),
        ),
      );
    // Both values go to 0 first, so the ring is upright and empty before it begins to show
    // progress.
    if (hasProgress) return start(moveBoth(0, quick), () => setIsSpinning(false));
    // Each round starts again with `arc` at -1 and `turn` at 0. Both look the same as 1, a full
    // ring and a full turn, so there is no visible jump.
    return start(Animated.loop(moveBoth(1, SPIN_DURATION)));
  }, [hasProgress, isSpinning, arc, turn, quick]);

  useEffect(() => {
    if (isSpinning) return;
    // Straight, since progress may come so fast that each way is only begun.
    const motion = { toValue: share, duration: instant, easing: Easing.linear };
    // New progress stops this motion, and the next one goes on from where the arc stands.
    return start(Animated.timing(arc, { ...motion, useNativeDriver: false }));
  }, [share, isSpinning, arc, instant]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={spokenLabel('loading')}
      accessibilityState={{ busy: isSpinning }}
      accessibilityValue={isSpinning ? undefined : { min: 0, max: 100, now: percentage }}
      testID={testID}
      style={styles.container}
    >
      <Animated.View
        style={[styles.ring, { transform: [{ rotate: determinate ? '0deg' : rotate }] }]}
      >
        <Svg width={SIZE} height={SIZE}>
          <Circle {...ring} stroke={KZComponents.KZUiIndicatorLoaderRailsBgcolor} />
          <AnimatedArc
            color={color ?? KZComponents.KZUiIndicatorLoaderProgressBgcolor}
            gap={arc.interpolate({ inputRange: [0, 1], outputRange: [CIRCUMFERENCE, 0] })}
          />
        </Svg>
      </Animated.View>
      {showProgressNumber && !isSpinning && (
        <KZText variant="uiSmall" style={{ marginTop: KZPrimitives.KZSize.xs }}>
          {`${percentage}%`}
        </KZText>
      )}
    </View>
  );
}

/**
 * The ring is as large as its drawing, because a view turns about its own centre.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  ring: { width: SIZE, height: SIZE },
});
