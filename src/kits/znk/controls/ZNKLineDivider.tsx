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
        dashed ? [styles.dashed, { borderColor: color }] : { backgroundColor: color },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  dashed: { borderWidth: THICKNESS, borderStyle: 'dashed', backgroundColor: 'transparent' },
});
