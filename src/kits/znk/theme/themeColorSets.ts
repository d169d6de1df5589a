/*
 * Gives the raw colours names by role, once for a light theme and once for a dark one. Both sets
 * have the same keys, so a component reads `textPrimary` without asking which theme is on. The raw
 * names come along as well and mean the same colour in both sets.
 */
import { znkTokens } from './znkTokens';

const { color } = znkTokens;

/** The light set. */
export const ThemeDefault = {
  ...color,
  brand: color.brandKarvelBlue,
  tintPrimary: color.uiBluePrimary,
  tintSecondary: color.uiBlueSecondary,
  tintDark: color.uiBlueDark,
  tintLight: color.uiBlueLight,
  accentPrimary: color.uiOrangePrimary,
  accentSecondary: color.uiOrangeSecondary,
  accentDark: color.uiOrangeDark,
  accentLight: color.uiOrangeLight,
  lightPrimary: color.uiLightPrimary,
  lightStain: color.uiLightStain,
  lightNeutral: color.uiLightNeutral,
  lightSecondary: color.uiLightSecondary,
  darkPrimary: color.uiDarkPrimary,
  darkStain: color.uiDarkStain,
  darkNeutral: color.uiDarkNeutral,
  darkSecondary: color.uiDarkSecondary,
  textHighlight: color.uiBlueDark,
  textAlert: color.uiRedDark,
  textWarning: color.uiYellowDark,
  textPositive: color.uiGreenDark,
  textPrice: color.uiOrangePrimary,
  textPrimary: color.uiDarkPrimary,
  textSecondary: color.uiDarkSecondary,
  textMuted: color.uiLightSecondary,
  textPrimaryInteractive: color.uiBluePrimary,
  textDestructiveInteractive: color.uiRedDark,
  textWhite: color.uiLightPrimary,
  borderSubtle: color.uiLightNeutral,
  borderDivide: color.uiLightSecondary,
};

/**
 * Derived from the light set, so a key added there is a key of the dark set too. Without a line of
 * its own it keeps its light value there through the spread, and the compiler says nothing.
 */
export type ThemeColorSet = Record<keyof typeof ThemeDefault, string>;

/**
 * The light and dark roles trade places: `lightPrimary` is '#03121A' here and '#FFFFFF' in the
 * light set. What is not named below stays the same, such as `brand`, the tints, the accents and
 * `textWhite`.
 */
export const ThemeDark: ThemeColorSet = {
  ...ThemeDefault,
  lightPrimary: color.uiDarkPrimary,
  lightStain: color.uiDarkStain,
  lightNeutral: color.uiDarkNeutral,
  lightSecondary: color.uiDarkSecondary,
  darkPrimary: color.uiLightPrimary,
  darkStain: color.uiLightStain,
  darkNeutral: color.uiLightNeutral,
  darkSecondary: color.uiLightSecondary,
  textHighlight: color.uiBlueLight,
  textAlert: color.uiRedLight,
  textWarning: color.uiYellowLight,
  textPositive: color.uiGreenLight,
  textPrimary: color.uiLightPrimary,
  textSecondary: color.uiLightSecondary,
  textMuted: color.uiDarkSecondary,
  textDestructiveInteractive: color.uiRedLight,
  borderSubtle: color.uiDarkNeutral,
  borderDivide: color.uiDarkSecondary,
};
