import { StyleSheet, type ViewStyle } from 'react-native';

const circles = new Map<number, ViewStyle>();

/** The shape of a round marker. Pages draw many of few sizes, and a style that was registered is drawn faster. */
export function circleStyle(diameter: number): ViewStyle {
  const known = circles.get(diameter);
  if (known) return known;
  const { circle } = StyleSheet.create({
    circle: { width: diameter, height: diameter, borderRadius: diameter / 2 },
  });
  circles.set(diameter, circle);
  return circle;
}
