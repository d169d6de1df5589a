/*
 * Builds two maps of text styles from the token sizes. Next to whole styles they hold fragments,
 * such as `weightBold`, for putting other styles together. The platform is asked at load, which
 * fixes the caption heights and the font family from then on. Nothing here depends on the
 * language: `R` patches these same two objects, and from then on reading a whole style gives a
 * copy made for the current language.
 */
import { ZNKUtil } from '../support/ZNKUtil';
import { znkStyles, znkTokens } from './znkTokens';

const { fontSize, KZFontSize, KZLineHeight, fontWeight } = znkTokens;
const { textWeightRegularStyle, textWeightMediumStyle, textWeightBoldStyle } = znkStyles;

const medium = (size: number, lineHeight: number) => ({
  fontSize: size,
  lineHeight,
  ...textWeightMediumStyle,
});
const regular = (size: number, lineHeight: number) => ({
  fontSize: size,
  lineHeight,
  ...textWeightRegularStyle,
});
/** On phones a caption is as high as its typeface wants. */
const caption = (size: number): { fontSize: number; lineHeight?: number; fontWeight: '400' } => ({
  fontSize: size,
  ...(ZNKUtil.isWeb() && { lineHeight: size }),
  ...textWeightRegularStyle,
});

/**
 * A new key that is not a whole style also has to be listed in the `FRAGMENTS` of
 * `patchTypography`. Otherwise it is read as a style, and Vietnamese adds a `lineHeight` to it.
 */
export const typography = {
  hero: medium(fontSize.gigantic, 56),
  display: medium(fontSize.huge, 40),
  headline: medium(fontSize.big, 28),
  title1: medium(fontSize.large, 24),
  title2: medium(fontSize.medium, 20),
  title3: medium(fontSize.small, 16),
  uiLarge: regular(fontSize.large, 28),
  uiBaseline: regular(fontSize.medium, 24),
  uiSmall: regular(fontSize.small, 20),
  uiTiny: regular(fontSize.tiny, 16),
  captionTiny: caption(fontSize.tiny),
  captionMicro: caption(fontSize.micro),
  weightRegular: textWeightRegularStyle,
  weightMedium: textWeightMediumStyle,
  weightBold: textWeightBoldStyle,
  fontSize,
};

/**
 * A browser walks through a list of families until it finds one, while React Native takes a single
 * name.
 */
const fontFamily = ZNKUtil.isWeb()
  ? 'Karvel, -apple-system, BlinkMacSystemFont, Segoe UI, Roboto, Arial, sans-serif, Apple Color Emoji, Segoe UI Emoji, Segoe UI Symbol'
  : 'Karvel';

/**
 * The keys carry the numbers: `kz('16p', '20p', fontWeight.bold)` is size 16 on a line of 20 at
 * '700', and a size that the tokens lack does not compile. `Weight` keeps the literal type, since
 * a plain string would not fit the `fontWeight` of a text style.
 */
const kz = <Weight extends '400' | '600' | '700'>(
  size: keyof typeof KZFontSize,
  lineHeight: keyof typeof KZLineHeight,
  weight: Weight,
) => ({
  fontFamily,
  fontSize: KZFontSize[size],
  lineHeight: KZLineHeight[lineHeight],
  fontWeight: weight,
});

/**
 * `fontFamily` is a bare string here and depends on its entry in `FRAGMENTS`: read through a
 * getter, it would come back as an object of single letters.
 */
export const KZTypography = {
  titleHero: kz('48p', '56p', fontWeight.semiBold),
  titleHuge: kz('30p', '36p', fontWeight.semiBold),
  titleLarge: kz('26p', '32p', fontWeight.semiBold),
  titleNormal: kz('20p', '24p', fontWeight.semiBold),
  titleSmall: kz('16p', '20p', fontWeight.semiBold),
  uiHuge: kz('16p', '20p', fontWeight.semiBold),
  uiHugeEm: kz('16p', '20p', fontWeight.bold),
  uiLarge: kz('14p', '20p', fontWeight.semiBold),
  uiLargeEm: kz('14p', '20p', fontWeight.bold),
  uiNormal: kz('12p', '16p', fontWeight.semiBold),
  uiNormalEm: kz('12p', '16p', fontWeight.bold),
  uiSmall: kz('10p', '12p', fontWeight.semiBold),
  uiSmallEm: kz('10p', '12p', fontWeight.bold),
  paragraphHuge: kz('24p', '36p', fontWeight.regular),
  paragraphHugeEm: kz('24p', '36p', fontWeight.semiBold),
  paragraphLarge: kz('18p', '28p', fontWeight.regular),
  paragraphLargeEm: kz('18p', '28p', fontWeight.semiBold),
  paragraphNormal: kz('15p', '24p', fontWeight.regular),
  paragraphNormalEm: kz('15p', '24p', fontWeight.semiBold),
  paragraphSmall: kz('12p', '20p', fontWeight.regular),
  paragraphSmallEm: kz('12p', '20p', fontWeight.semiBold),
  fontFamily,
  weightRegular: { fontFamily, fontWeight: fontWeight.regular },
  weightSemiBold: { fontFamily, fontWeight: fontWeight.semiBold },
  weightBold: { fontFamily, fontWeight: fontWeight.bold },
};
