/*
 * Draws a short text over the corner of a picture, in the colours that the item brings or else in
 * those of the theme. The parent has to supply the picture's width, as the label is positioned
 * absolutely and limits its own width by it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { VacationMerchandisingItem } from './VacationMerchandisingSection';

interface MerchandisingCornerLabelProps {
  itemData: VacationMerchandisingItem;
  /** Of the picture below the label. */
  itemWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** A label in the upper left corner of an item's picture. */
export function MerchandisingCornerLabel({
  itemData: { attributes, style: { properties = {} } = {} },
  itemWidth,
  style,
}: MerchandisingCornerLabelProps) {
  // An empty text counts as none, so no bare coloured patch appears.
  if (!attributes?.cornerLabelText) return null;
  // `||` also replaces an empty colour, which `??` would let through.
  const backgroundColor = properties.cornerLabelBackgroundColor || color.uiGreenPrimary;
  // The label stays narrower than the picture by `spacing.m`, and a longer text is cut off on its
  // single line. The caller's `style` comes last and can override both the place and the colour.
  return (
    <View style={[styles.label, { maxWidth: itemWidth - spacing.m, backgroundColor }, style]}>
      <ZNKText
        variant="caption-micro"
        numberOfLines={1}
        style={[styles.text, { color: properties.cornerLabelTextColor || color.uiLightPrimary }]}
      >
        {attributes.cornerLabelText}
      </ZNKText>
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because the component runs only after the
 * whole module has been evaluated.
 */
const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderBottomRightRadius: border.radius.default,
  },
  text: { ...typography.weightMedium, lineHeight: 12 },
});
