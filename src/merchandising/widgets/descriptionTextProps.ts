import type { TextStyle } from 'react-native';
import type { TextVariant } from '@/kits/znk/controls/ZNKText';
import type { ThemeColorSet } from '@/kits/znk/theme/themeColorSets';
import type { TextStyleSpec } from '../MerchandisingSection';

/** The backend's names for the sizes of texts. */
export const VariantMap = {
  hero: 'hero',
  headline: 'headline',
  display: 'display',
  title1: 'title-1',
  title2: 'title-2',
  title3: 'title-3',
  large: 'ui-large',
  uiLarge: 'ui-large',
  baseline: 'ui-baseline',
  uiBaseline: 'ui-baseline',
  small: 'ui-small',
  uiSmall: 'ui-small',
  tiny: 'ui-tiny',
  uiTiny: 'ui-tiny',
  captionTiny: 'caption-tiny',
  captionMicro: 'caption-micro',
} satisfies Record<string, TextVariant>;

export type DescriptionObjectVariant = keyof typeof VariantMap;

const isVariant = (name: string): name is DescriptionObjectVariant =>
  Object.hasOwn(VariantMap, name);

export function getTextDecorationLine(decoration?: string): TextStyle['textDecorationLine'] {
  if (decoration === 'strike') return 'line-through';
  return decoration === 'underline' ? 'underline' : 'none';
}

/**
 * How a text looks that the backend styles. Where it chooses no size or colour, `fallbackVariant` and the dark colour of
 * the theme count; without those, the text's own.
 *
 *     <ZNKText {...getTextProps(titleStyle, 'title-3', useTheme())}>{title}</ZNKText>
 */
export function getTextProps(
  { variant = '', color, decoration, style }: TextStyleSpec = {},
  fallbackVariant?: TextVariant,
  theme?: Pick<ThemeColorSet, 'darkPrimary'>,
) {
  const isItalic = style === 'italic';
  const ink = color || theme?.darkPrimary;
  return {
    variant: isVariant(variant) ? VariantMap[variant] : fallbackVariant,
    style: {
      ...(ink && { color: ink }),
      textDecorationLine: getTextDecorationLine(decoration),
      fontStyle: isItalic ? 'italic' : 'normal',
      // The last letter leans out of its place.
      paddingRight: isItalic ? 1 : 0,
      flexShrink: 1,
    } satisfies TextStyle,
  };
}

/** "Rp 1.250.000" as "Rp ?.?50.000". */
export function partiallyHidePrice(text: string): string {
  let hidden = 0;
  return text.replace(/\d/g, (digit) => {
    hidden += 1;
    return hidden > 2 ? digit : '?';
  });
}

/** The text as its style wants it to be read. */
export const getShownText = (text: string, style?: TextStyleSpec) =>
  style?.transform === 'partially_hidden' ? partiallyHidePrice(text) : text;
