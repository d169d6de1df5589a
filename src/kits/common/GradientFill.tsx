import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

export interface GradientStop {
  /** The place on the way across: 0 where the gradient begins, 1 where it ends. */
  at: number;
  /** Without an alpha of its own, which phones would drop. */
  color: string;
  opacity?: number;
}

interface GradientFillProps {
  stops: readonly GradientStop[];
  towards?: 'right' | 'bottom';
}

let gradientCount = 0;

/** Fills its parent with colours that run into each other. Takes no touches. */
export function GradientFill({ stops, towards = 'right' }: GradientFillProps) {
  // All roots in a browser share one document, where each name must be used once.
  const [name] = useState(() => `gradient-${++gradientCount}`);
  const [x2, y2] = towards === 'right' ? [1, 0] : [0, 1];
  return (
    <Svg width="100%" height="100%" pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={name} x1={0} y1={0} x2={x2} y2={y2}>
          {stops.map(({ at, color, opacity = 1 }) => (
            <Stop key={at} offset={at} stopColor={color} stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${name})`} />
    </Svg>
  );
}
