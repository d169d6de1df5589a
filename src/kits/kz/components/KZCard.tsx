import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useKZTheme } from '../theme/useKZTheme';

type KZCardElevation = 'BOX' | 'FLOAT';
type KZCardLayout = 'SPACIOUS' | 'COMPACT';

export function getKZCardStyle(elevation?: KZCardElevation, layout?: KZCardLayout): ViewStyle {
  // biome-ignore lint/correctness/useHookAtTopLevel: called only while something draws
  const { KZComponents, KZElevation, KZPrimitives } = useKZTheme();
  const { KZBorder, KZSize } = KZPrimitives;
  const elevations: Record<KZCardElevation, ViewStyle> = {
    BOX: { borderWidth: KZBorder.width.thick, ...KZElevation.elevation1 },
    FLOAT: {
      borderColor: KZComponents.KZStyleCardBordercolor,
      borderWidth: KZBorder.width.thick,
      overflow: 'hidden',
      ...KZElevation.elevation2,
    },
  };
  const isSpacious = layout === 'SPACIOUS';
  return {
    backgroundColor: KZComponents.KZStyleCardBgcolor,
    padding: isSpacious ? KZSize.xl : KZSize.md,
    borderRadius: isSpacious
      ? KZComponents.KZStyleCardRadiusSpacious
      : KZComponents.KZStyleCardRadiusCompact,
    ...(elevation && elevations[elevation]),
  };
}

export interface KZCardProps extends ViewProps {
  /** Flat without one. */
  elevation?: KZCardElevation;
  layout?: KZCardLayout;
  /** Over the card's own look, which in turn is over `style`. */
  customStyle?: StyleProp<ViewStyle>;
}

export function KZCard({ elevation, layout, style, customStyle, ...rest }: KZCardProps) {
  // As one style: in a browser a single side or corner from a style sheet loses against the card's own.
  const cardStyle = StyleSheet.flatten([style, getKZCardStyle(elevation, layout), customStyle]);
  return <View {...rest} style={cardStyle} />;
}
