/*
 * Draws a small coloured label with an optional icon in front. The type selects the colours, while
 * the theme gives the sizes, which grow only for desktop use in a browser. A ribbon around the
 * badge makes itself known through context, and the badge then squares the corner at the fold. The
 * type `NEW` gets a gradient edge from an extra frame.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { isWeb } from '@/platform/operatingSystem';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';
import { type BadgeType, getBadgeStyle } from './badgeStyle';
import { type RibbonPosition, useKZBadgeCornerRibbonProvider } from './KZBadgeCornerRibbonContext';
import { KZText } from './KZText';

/** The corner that meets a ribbon's fold is square. */
const squaredCorners: Record<RibbonPosition, ViewStyle> = {
  TOP_LEFT: { borderBottomLeftRadius: 0 },
  TOP_RIGHT: { borderBottomRightRadius: 0 },
  BOTTOM_LEFT: { borderTopLeftRadius: 0 },
  BOTTOM_RIGHT: { borderTopRightRadius: 0 },
};

export interface KZBadgeTagProps {
  type: BadgeType;
  label?: string;
  LeadingIcon?: ComponentType<PictureProps>;
  /**
   * Without it the badge may be as wide as its parent; a longer label is cut off on its one line.
   */
  maxWidth?: number;
  /** Takes a larger text in a browser. */
  isDesktop?: boolean;
  testID?: string;
}

export function KZBadgeTag({
  type,
  label,
  LeadingIcon,
  maxWidth,
  isDesktop = false,
  testID,
}: KZBadgeTagProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZBrand, KZTypography } = KZPrimitives;
  const { badge } = useKZDetails();
  // Null outside a ribbon, in which case no corner is squared.
  const { position } = useKZBadgeCornerRibbonProvider();
  const { color, backgroundColor } = getBadgeStyle(type, KZComponents);
  const margin = KZComponents.KZUiBadgeVMargin;
  const borderRadius = KZComponents.KZUiBadgeRadius;
  const isLarge = isDesktop && isWeb();
  const typography = isLarge ? KZTypography.uiLarge : KZTypography.uiSmall;
  const iconSize = isLarge ? badge.desktopIconSize : badge.iconSize;
  // An icon takes a padding of its own in place of the margin, so that it can be taller than the
  // text without raising the badge as much.
  const paddingVertical = LeadingIcon ? badge.paddingWithIcon : margin;
  // An icon 16 high with a padding of 2 would give 16 + 2 * 2 = 20, the same as a line height of
  // 12 with a margin of 4.
  const minHeight = (LeadingIcon ? iconSize : typography.lineHeight) + 2 * paddingVertical;

  // Later styles win: in the label the weight of 600 and the colour of the badge follow the
  // typography and override it.
  const tag = (
    <View
      testID={testID}
      style={[
        styles.tag,
        {
          backgroundColor,
          maxWidth: maxWidth ?? '100%',
          minHeight,
          paddingVertical,
          paddingHorizontal: margin,
          borderRadius,
        },
        position && squaredCorners[position],
      ]}
    >
      {LeadingIcon ? (
        <View style={{ marginRight: margin }}>
          <LeadingIcon accentColor={color} width={iconSize} height={iconSize} />
        </View>
      ) : null}
      <KZText numberOfLines={1} style={[typography, styles.label, { color }]}>
        {label}
      </KZText>
    </View>
  );
  // The gradient is drawn first and the tag over it, inset by the frame's padding of 1, so only a
  // thin edge of the gradient shows. That padding above and below is the 2 added to the height.
  // The frame clips the gradient to its round corners, and `testID` stays on the inner tag.
  if (type !== 'NEW') return tag;
  return (
    <View style={[styles.frame, { borderRadius, minHeight: minHeight + 2 }]}>
      <GradientFill
        stops={[
          { at: 0, color: KZBrand.primary },
          { at: 0.238, color: KZBrand.primary },
          { at: 0.7526, color: '#7DCC00' },
          { at: 1, color: '#7DCC00' },
        ]}
      />
      {tag}
    </View>
  );
}

const styles = StyleSheet.create({
  /** In a row the badge gives way, and not the text beside it. */
  tag: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
  },
  /** Gives way to the icon where there is not room for both. */
  label: { flexShrink: 1, fontWeight: '600' },
  frame: {
    flexShrink: 1,
    alignSelf: 'flex-start',
    maxWidth: '100%',
    padding: 1,
    overflow: 'hidden',
  },
});
