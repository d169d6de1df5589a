import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { GradientFillProps } from './GradientFill';

/** Fills its parent with colours that run into each other. Takes no touches. */
export function GradientFill({ stops, towards = 'right' }: GradientFillProps) {
  const colors = stops.map(
    ({ at, color, opacity = 1 }) =>
      `color-mix(in srgb, ${color} ${100 * opacity}%, transparent) ${100 * at}%`,
  );
  // A picture would take a browser eight elements, and pages that load show dozens of these.
  const gradient = { backgroundImage: `linear-gradient(to ${towards}, ${colors})` } as ViewStyle;
  return <View pointerEvents="none" style={[StyleSheet.absoluteFill, gradient]} />;
}
