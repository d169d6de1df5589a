import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { VacationMerchandisingItem } from './VacationMerchandisingSection';

interface MerchandisingRibbonProps {
  itemData: VacationMerchandisingItem;
  /** Of the picture below the ribbon. */
  imageHeight: number;
  imageWidth: number;
  style?: StyleProp<ViewStyle>;
}

const HEIGHT = 24;
const NOTCH = 8;

/** A ribbon from the right edge of an item's picture, with a notch in its free end. */
export function MerchandisingRibbon({
  itemData: { attributes, style: { properties = {} } = {} },
  imageHeight,
  imageWidth,
  style,
}: MerchandisingRibbonProps) {
  if (!attributes?.ribbonText) return null;
  const ribbonColor = properties.ribbonBackgroundColor || color.uiGreenPrimary;
  const top = properties.ribbonPosition === 'BOTTOM' ? imageHeight - 32 : 28;
  return (
    <View style={[styles.ribbon, { top, maxWidth: imageWidth - spacing.m }, style]}>
      <View style={[styles.notch, { borderColor: ribbonColor, borderLeftColor: 'transparent' }]} />
      <View
        style={[styles.body, { maxWidth: imageWidth - spacing.l, backgroundColor: ribbonColor }]}
      >
        <ZNKText
          variant="caption-tiny"
          numberOfLines={1}
          style={[styles.text, { color: properties.ribbonTextColor || color.uiLightPrimary }]}
        >
          {attributes.ribbonText}
        </ZNKText>
      </View>
    </View>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', right: 0, flexDirection: 'row' },
  /** Borders alone, of which the left one is missing. */
  notch: {
    width: NOTCH,
    height: HEIGHT,
    borderTopWidth: HEIGHT / 2,
    borderBottomWidth: HEIGHT / 2,
    borderLeftWidth: NOTCH,
  },
  body: {
    flexShrink: 1,
    justifyContent: 'center',
    height: HEIGHT,
    paddingLeft: spacing.xs,
    paddingRight: spacing.s,
  },
  text: { ...typography.weightMedium, lineHeight: 20 },
});
