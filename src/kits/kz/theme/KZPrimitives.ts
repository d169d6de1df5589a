import { StyleSheet, type TextStyle } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';
import { kzTokens } from './kzTokens';

const { KZColor: _colors, KZOpacity: percentages, ...groups } = kzTokens.KZPrimitives;

const KZFontSize = {
  '48p': 48,
  '30p': 30,
  '26p': 26,
  '24p': 24,
  '20p': 20,
  '18p': 18,
  '16p': 16,
  '15p': 15,
  '14p': 14,
  '12p': 12,
  '10p': 10,
};

const lineHeights = {
  '56p': 56,
  '36p': 36,
  '32p': 32,
  '28p': 28,
  '24p': 24,
  '20p': 20,
  '16p': 16,
  '12p': 12,
};

type Weight = NonNullable<TextStyle['fontWeight']>;

/** The text styles by their role, and what they are made of. Editions differ in their family and emphasis. */
export function createTypography(fontFamily: string, emphasis: Weight) {
  const role = (
    fontSize: keyof typeof KZFontSize,
    lineHeight: keyof typeof lineHeights,
    fontWeight: Weight,
  ) => ({
    fontSize: KZFontSize[fontSize],
    lineHeight: lineHeights[lineHeight],
    fontFamily,
    fontWeight,
  });
  const weight = (fontWeight: Weight) => ({ fontFamily, fontWeight });

  const roles = {
    titleHero: role('48p', '56p', '600'),
    titleHuge: role('30p', '36p', '600'),
    titleLarge: role('26p', '32p', '600'),
    titleNormal: role('20p', '24p', '600'),
    titleSmall: role('16p', '20p', '600'),
    uiHuge: role('16p', '20p', '600'),
    uiHugeLi: role('16p', '20p', '500'),
    uiHugeEm: role('16p', '20p', emphasis),
    uiLarge: role('14p', '20p', '600'),
    uiLargeLi: role('14p', '20p', '500'),
    uiLargeEm: role('14p', '20p', emphasis),
    uiNormal: role('12p', '16p', '600'),
    uiNormalLi: role('12p', '16p', '500'),
    uiNormalEm: role('12p', '16p', emphasis),
    uiSmall: role('10p', '12p', '600'),
    uiSmallLi: role('10p', '12p', '500'),
    uiSmallEm: role('10p', '12p', emphasis),
    paragraphHuge: role('24p', '36p', '400'),
    paragraphHugeEm: role('24p', '36p', '600'),
    paragraphLarge: role('18p', '28p', '400'),
    paragraphLargeEm: role('18p', '28p', '600'),
    paragraphNormal: role('15p', '24p', '400'),
    paragraphNormalEm: role('15p', '24p', '600'),
    paragraphSmall: role('12p', '20p', '400'),
    paragraphSmallEm: role('12p', '20p', '600'),
  };
  const parts = {
    fontFamily,
    weightRegular: weight('400'),
    weightSemiBold: weight('600'),
    weightBold: weight('700'),
    fontSize: KZFontSize,
    lineHeight: lineHeights,
  };
  return { roles, parts };
}

const { roles, parts } = createTypography(isWeb() ? 'Karvel, System' : 'Karvel', '900');

export type KZTypographyRole = keyof typeof roles;

/** What is the same in every theme: sizes, type, strokes and timings. */
export const KZPrimitives = {
  ...groups,
  KZFontSize,
  KZBorder: {
    width: { thin: isWeb() ? StyleSheet.hairlineWidth : 0.5, thick: 1, bold: 2 },
    radius: { default: 6, rounded: 9999 },
  },
  KZTypography: { ...roles, ...parts },
  KZAnimation: kzTokens.KZAnimation,
  KZOpacity: {
    seethrough: percentages.seethrough / 100,
    washed: percentages.washed / 100,
    obscure: percentages.obscure / 100,
  },
};

export type KZPrimitives = typeof KZPrimitives;
