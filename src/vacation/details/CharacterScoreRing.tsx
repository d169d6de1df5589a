/*
 * Draws a number in the middle of a ring whose arc grows with it. The arc is a single dash on a
 * full circle, and the circle is turned to bring the end of the dash to the top.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { MAX_CHARACTER_LABEL_SCORE } from '@/vacation/shared/vacationConstants';

const STROKE = 2.5;

interface CharacterScoreRingProps {
  width: number;
  height: number;
  score: number;
}

/** A score inside an arc that is closed at the highest one. It ends at the top, wherever it begins. */
export function CharacterScoreRing({ width, height, score }: CharacterScoreRingProps) {
  // Half of a stroke lies outside the radius, so taking off all of it leaves a small margin. At 50
  // by 40 the radius is 20 - 2.5 = 17.5.
  const radius = Math.min(width, height) / 2 - STROKE;
  const circumference = 2 * Math.PI * radius;
  // At half of the highest score the turn is 270 - 180 = 90 degrees. A circle's dash begins at the
  // right, so this one runs from the bottom over the left to the top.
  const share = score / MAX_CHARACTER_LABEL_SCORE;
  const [x, y] = [width / 2, height / 2];
  return (
    <View style={[styles.ring, { width, height }]}>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Circle
          cx={x}
          cy={y}
          r={radius}
          fill="none"
          stroke={color.uiBluePrimary}
          strokeWidth={STROKE}
          strokeDasharray={[share * circumference, circumference]}
          transform={`rotate(${270 - 360 * share} ${x} ${y})`}
        />
      </Svg>
      <ZNKText style={styles.score}>{score}</ZNKText>
    </View>
  );
}

const { color, typography } = appResources;
const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  score: { ...typography.title2, color: color.uiBluePrimary },
});
