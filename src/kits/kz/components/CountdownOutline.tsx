/*
 * Draws a pill-shaped outline twice around a button: a dark one that stays, and over it an
 * accented one whose dash offset follows the progress. The canvas lies absolutely over its parent,
 * takes no touches and measures itself, and the path is built from that measure.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useKZTheme } from '../theme/useKZTheme';
import { KZButtonTimerPath } from './KZButtonTimerPath';
import type { Countdown } from './useCountdown';

const AnimatedPath = Animated.createAnimatedComponent(KZButtonTimerPath);

/** The canvas is larger than the button by this much, and the outline by half of it. */
const MARGIN = 8;

/** Runs clockwise around a pill, from the middle of its top. */
function pillPath(width: number, height: number) {
  // For 104 by 44 the radius is 22 and `half` is 30, so the path starts at 53, goes 30 to the
  // right, turns, goes 60 back and closes with 30. The added 1 is half the stroke, which would
  // otherwise be clipped at the edge.
  const radius = height / 2;
  const half = width / 2 - radius;
  const arc = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x * radius} ${y * radius}`;
  return [
    `M${width / 2 + 1} 1`,
    `h${half}`,
    arc(1, 1),
    arc(-1, 1),
    `h${height - width}`,
    arc(-1, -1),
    arc(1, -1),
    `h${half}z`,
  ].join('');
}

/** The outline around a button that shrinks while its countdown runs. */
export function CountdownOutline({ progress, opacity }: Omit<Countdown, 'isVisible'>) {
  const { accent, accentDark } = useKZTheme().KZPrimitives.KZBrand;
  // Zero until the first layout; nothing is drawn before that, as the sizes below would be
  // negative.
  const [canvas, setCanvas] = useState({ width: 0, height: 0 });
  const width = canvas.width - MARGIN / 2;
  const height = canvas.height - MARGIN / 2;
  // The perimeter of the surrounding box, which is longer than the pill, so one dash covers the
  // outline at progress 0. The negative offset pushes the dash forward, which empties the outline
  // clockwise from the top until it is gone at 1.
  const length = 2 * (width + height);
  const outline = { d: pillPath(width, height), fill: 'none', strokeWidth: 2 };
  return (
    <Animated.View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setCanvas(nativeEvent.layout)}
      style={[styles.canvas, { opacity }]}
    >
      {canvas.width > 0 && (
        <Svg width={canvas.width} height={canvas.height}>
          <Path {...outline} stroke={accentDark} />
          <AnimatedPath
            {...outline}
            stroke={accent}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
            strokeDashoffset={Animated.multiply(progress, -length)}
          />
        </Svg>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  canvas: { position: 'absolute', top: -3, left: -3, right: 3 - MARGIN, bottom: 3 - MARGIN },
});
