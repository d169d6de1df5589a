import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const Elevation = {
  flat: 'flat',
  container: 'container',
  interactive: 'interactive',
  raised: 'raised',
  float: 'float',
  hover: 'hover',
} as const;

export interface ZNKCardViewProps extends ViewProps {
  elevation?: keyof typeof Elevation;
}

const elevations: Partial<Record<string, ViewStyle>> = R.elevation;

export function ZNKCardView({ elevation = Elevation.container, style, ...rest }: ZNKCardViewProps) {
  const { lightPrimary } = useTheme();
  return (
    <View
      {...rest}
      style={[styles.card, elevations[elevation], { backgroundColor: lightPrimary }, style]}
    />
  );
}

ZNKCardView.Elevation = Elevation;

const styles = StyleSheet.create({
  card: { borderRadius: R.border.radius.default, overflow: 'hidden' },
});
