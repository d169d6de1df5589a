/*
 * Holds the raw colours, sizes and distances of the kit, with `znkStyles` as ready style fragments
 * made from them. The colour sets, the typography and the button styles take their values from
 * here while they load, so a later change to these objects would not reach what is already
 * derived. Most entries are plain data; the alpha steps are functions, as each serves both as an
 * opacity and as the end of a colour.
 */
import { StyleSheet } from 'react-native';
import { raised } from '@/kits/common/raised';
import { ZNKUtil } from '../support/ZNKUtil';

/**
 * The order of the signatures matters: with the one for `string` first, `step('')` would be typed
 * as a string although it gives a number.
 */
interface AlphaStep {
  /** Without a colour: the alpha itself, for an opacity style. */
  (color?: ''): number;
  /** The colour with the alpha appended. */
  (color: string): string;
}

/**
 * The suffix is worked out once for each step: 0.8 makes 'cc', so `opaque('#03121A')` is
 * '#03121Acc'. `alpha` has to lie between about 0.061 and 1 for the suffix to have exactly two
 * digits.
 */
function alphaStep(alpha: number): AlphaStep {
  // Without the rounding, 255 * 0.5 = 127.5 would be written with a hexadecimal fraction; rounded
  // to 128 it is '80'.
  const suffix = Math.round(255 * alpha).toString(16);
  // The digits are appended without a look at the colour, so it has to be in the form '#RRGGBB'.
  // The assertion is there because an arrow function has only one signature of its own.
  return ((color?: string) => (color ? color + suffix : alpha)) as AlphaStep;
}

/** The raw values that every look of the kit is made of. */
export const znkTokens = {
  color: {
    uiLightPrimary: '#FFFFFF',
    uiLightStain: '#F7F9FA',
    uiLightNeutral: '#F2F3F3',
    uiLightSecondary: '#CDD0D1',
    uiDarkPrimary: '#03121A',
    uiDarkStain: '#1C2930',
    uiDarkNeutral: '#354148',
    uiDarkSecondary: '#687176',
    uiBluePrimary: '#0194f3',
    uiBlueSecondary: '#007CE8',
    uiBlueDark: '#0264C8',
    uiBlueLight: '#ECF8FF',
    uiOrangePrimary: '#FF5E1F',
    uiOrangeSecondary: '#DF440F',
    uiOrangeDark: '#BF1D00',
    uiOrangeLight: '#FFF4EF',
    uiGreenPrimary: '#0BC175',
    uiGreenSecondary: '#05A569',
    uiGreenDark: '#00875A',
    uiGreenLight: '#E8FEF5',
    uiRedPrimary: '#F4555A',
    uiRedSecondary: '#EC3A3E',
    uiRedDark: '#E7090E',
    uiRedLight: '#FCE3E4',
    uiYellowPrimary: '#FFDC00',
    uiYellowSecondary: '#D99800',
    uiYellowDark: '#B15400',
    uiYellowLight: '#FFFAD9',
    brandKarvelBlue: '#1BA0E2',
    brandHighAltitude: '#30C5F7',
    brandGoodNight: '#235D9F',
    brandSpeedLine: '#FCA000',
    brandCoralReef: '#FF6D6A',
    brandSignalPulse: '#F0298A',
    brandBusinessSuit: '#073E68',
    brandFieldTrip: '#20BF55',
    brandRipeCarrot: '#F86F09',
    brandFuelTank: '#087E8B',
    brandTerminalLounge: '#6DD3CE',
    brandFuchsiaFusion: '#931682',
    // A getter can refer to its neighbour, which a plain value could not do while the object is
    // still being built. It runs on each read of `color.overlay`, and a spread stores its result.
    get overlay(): string {
      return this.uiDarkPrimary;
    },
  },
  spacing: {
    xxs: 4,
    xs: 8,
    s: 12,
    m: 16,
    ml: 20,
    l: 24,
    xl: 32,
    xxl: 40,
    xxxl: 48,
    xxxxl: 56,
  },
  animation: { timing: { instant: 200, normal: 300, slow: 500 } },
  fontSize: {
    gigantic: 48,
    huge: 32,
    big: 24,
    large: 20,
    medium: 16,
    small: 14,
    tiny: 12,
    micro: 11,
  },
  KZFontSize: {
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
  },
  KZLineHeight: {
    '56p': 56,
    '36p': 36,
    '32p': 32,
    '28p': 28,
    '24p': 24,
    '20p': 20,
    '16p': 16,
    '12p': 12,
  },
  fontWeight: { bold: '700', semiBold: '600', medium: '500', regular: '400' } as const,
  border: {
    width: { thin: ZNKUtil.isWeb() ? StyleSheet.hairlineWidth : 0.5, thick: 1, bold: 2 },
    radius: { default: 6, rounded: 9999 },
  },
  opacity: {
    opaque: alphaStep(0.8),
    obscure: alphaStep(0.65),
    translucent: alphaStep(0.5),
    washedOut: alphaStep(0.4),
    seeThrough: alphaStep(0.2),
    clear: alphaStep(0.15),
  },
};

const { regular, semiBold, bold } = znkTokens.fontWeight;

/**
 * `textWeightMediumStyle` has the semi-bold '600' and not the '500' of `fontWeight.medium`; the
 * titles in `typography` and the button labels use it.
 */
export const znkStyles = {
  textWeightRegularStyle: { fontWeight: regular },
  textWeightMediumStyle: { fontWeight: semiBold },
  textWeightBoldStyle: { fontWeight: bold },
  elevation: {
    container: raised(2),
    interactive: raised(5),
    raised: raised(5),
    float: raised(10),
    hover: raised(16),
  },
};
