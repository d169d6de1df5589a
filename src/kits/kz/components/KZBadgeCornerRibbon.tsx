import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useKZTheme } from '../theme/useKZTheme';
import { getBadgeStyle } from './badgeStyle';
import { KZBadgeCornerRibbonContext, type RibbonPosition } from './KZBadgeCornerRibbonContext';
import { KZBadgeTag, type KZBadgeTagProps } from './KZBadgeTag';

/** Two borders that meet in a point: one side of their diagonal is filled, the other clear. */
const foldStyle = (isTop: boolean, isLeft: boolean, size: number, color: string): ViewStyle => ({
  ...(isTop
    ? { borderBottomWidth: size, borderBottomColor: 'transparent' }
    : { borderTopWidth: size, borderTopColor: 'transparent' }),
  ...(isLeft
    ? { borderRightWidth: size, borderRightColor: color }
    : { borderLeftWidth: size, borderLeftColor: color }),
});

interface KZBadgeCornerRibbonProps extends KZBadgeTagProps {
  position: RibbonPosition;
}

/** A badge that looks wrapped around the edge of what it lies on. Its owner places it at the corner. */
export function KZBadgeCornerRibbon({ position, ...badge }: KZBadgeCornerRibbonProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { color } = getBadgeStyle(badge.type, KZComponents);
  const isTop = position.startsWith('TOP');
  const isLeft = position.endsWith('LEFT');
  return (
    <View style={[styles.ribbon, { flexDirection: isTop ? 'column-reverse' : 'column' }]}>
      <View style={[styles.foldRow, { justifyContent: isLeft ? 'flex-start' : 'flex-end' }]}>
        <View style={[styles.fold, foldStyle(isTop, isLeft, KZPrimitives.KZSize.sm, color)]} />
      </View>
      <KZBadgeCornerRibbonContext value={{ position }}>
        <KZBadgeTag {...badge} />
      </KZBadgeCornerRibbonContext>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: { maxWidth: '100%', marginVertical: 'auto', zIndex: 10 },
  foldRow: { flexDirection: 'row' },
  fold: { width: 0, height: 0 },
});
