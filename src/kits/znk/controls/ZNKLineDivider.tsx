import { type DimensionValue, StyleSheet, View } from 'react-native';
import lineDividerColors from './lineDividerColors';

const THICKNESS = 1;

interface ZNKLineDividerProps {
  type: 'HORIZONTAL' | 'VERTICAL';
  variant: keyof typeof lineDividerColors;
  /** The length of the line. */
  size?: DimensionValue;
  dashed?: boolean;
}

export function ZNKLineDivider({
  type,
  variant,
  size = '100%',
  dashed = false,
}: ZNKLineDividerProps) {
  const color = lineDividerColors[variant];
  return (
    <View
      style={[
        type === 'HORIZONTAL' && { width: size, height: THICKNESS },
        type === 'VERTICAL' && { width: THICKNESS, height: size },
        dashed ? styles.clipped : { backgroundColor: color },
      ]}
    >
      {dashed && <View style={[styles.dashes, { borderColor: color }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Only a border can be dashed, and only on all sides. One of them is seen. */
  clipped: { overflow: 'hidden' },
  dashes: {
    width: '100%',
    height: '100%',
    minWidth: 2 * THICKNESS,
    minHeight: 2 * THICKNESS,
    borderWidth: THICKNESS,
    borderStyle: 'dashed',
  },
});
