import { type ColorValue, StyleSheet, type ViewStyle } from 'react-native';

const known = new Map<string, ViewStyle>();

/** The dot before a list's item. Most lists look alike, and a style that was registered is drawn faster. */
export function bulletStyle(diameter: number, color: ColorValue): ViewStyle {
  const look = `${diameter} ${String(color)}`;
  const earlier = known.get(look);
  if (earlier) return earlier;
  const { bullet } = StyleSheet.create({
    bullet: {
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
      backgroundColor: color,
    },
  });
  known.set(look, bullet);
  return bullet;
}
