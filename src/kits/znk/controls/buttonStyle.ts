/*
 * Turns the name of a variant into the colours, frame and text style of a button. The rows of
 * looks hold pairs of colour keys, not colours, and getButtonStyle resolves them against the theme
 * that it reads from ThemeContext, so one table serves every theme. As it calls use, it must run
 * while a component or a hook renders. An unknown variant falls back to primary, whereas
 * getButtonTextStyle throws for an unknown size.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import type { ButtonStateColors } from '../theme/buttonColors';
import type { ButtonStylePreset } from '../theme/createStyles';
import { R } from '../theme/R';
import { ThemeContext } from '../theme/ThemeContext';
import type { ThemeColorSet } from '../theme/themeColorSets';

/**
 * The values stay literal types, from which ButtonVariant is built. A variant added here also
 * needs a row in looks, or the Record type there no longer compiles.
 */
export const BUTTON_VARIANT = {
  PRIMARY: 'primary',
  MAIN_CTA: 'main-cta',
  SECONDARY: 'secondary',
  TEXT: 'text',
  TEXT_BLACK: 'text-black',
  TEXT_WHITE: 'text-white',
  TEXT_DESTRUCTIVE: 'text-destructive',
  OUTLINE_BLACK: 'outline-black',
  OUTLINE_WHITE: 'outline-white',
  DESTRUCTIVE_PRIMARY: 'destructive-primary',
  DESTRUCTIVE_SECONDARY: 'destructive-secondary',
  OUTLINE_PRIMARY: 'outline-primary',
  OUTLINE_MAIN_CTA: 'outline-main-cta',
  OUTLINE_DESTRUCTIVE_PRIMARY: 'outline-destructive-primary',
  CIRCULAR_PRIMARY: 'circular-primary',
  CIRCULAR_MAIN_CTA: 'circular-main-cta',
  CIRCULAR_OUTLINE_BLACK: 'circular-outline-black',
  CIRCULAR_OUTLINE_WHITE: 'circular-outline-white',
  FLOATING: 'floating',
} as const;

export const BUTTON_SIZE = { SMALL: 'small', MEDIUM: 'medium', LARGE: 'large' } as const;

export type ButtonVariant = (typeof BUTTON_VARIANT)[keyof typeof BUTTON_VARIANT];
export type ButtonSize = (typeof BUTTON_SIZE)[keyof typeof BUTTON_SIZE];

/** The colours of an enabled and of a disabled button. A press changes neither. */
type ColorPair = readonly [active: keyof ThemeColorSet, disabled: keyof ThemeColorSet];

/**
 * Fill and border may be left out and then come out transparent. The label may not.
 */
interface Look {
  fill?: ColorPair;
  label: ColorPair;
  border?: ColorPair;
  /**
   * Names a container style in frames, so looks of different colours can share one shape.
   */
  frame: keyof typeof frames;
}

const { buttonPrimary, buttonText, buttonOutlineBlack, buttonCircularPrimary } = R.style;

/** A style sheet, over which a browser lets a caller's single sides and corners win. */
const frames = StyleSheet.create({
  base: buttonPrimary.containerStyle,
  text: buttonText.containerStyle,
  outline: buttonOutlineBlack.containerStyle,
  circular: buttonCircularPrimary.containerStyle,
  circularOutline: R.style.buttonCircularOutlineBlack.containerStyle,
});

/**
 * These pairs are shared, so a change to one reaches each look that names it: tint fills both
 * primary and circular-primary.
 */
const tint: ColorPair = ['tintPrimary', 'lightNeutral'];
const accent: ColorPair = ['accentPrimary', 'lightNeutral'];
const stain: ColorPair = ['lightStain', 'lightNeutral'];
const onColor: ColorPair = ['uiLightPrimary', 'uiLightSecondary'];
/**
 * Has the enabled key of tint but another disabled one: the fill turns to lightNeutral, the label
 * on it to lightSecondary.
 */
const tintLabel: ColorPair = ['tintPrimary', 'lightSecondary'];
const redLabel: ColorPair = ['uiRedPrimary', 'lightSecondary'];
const black: ColorPair = ['darkNeutral', 'lightSecondary'];
const white: ColorPair = ['lightNeutral', 'darkSecondary'];

/**
 * A row has a fill, a border or neither, but none has both. The text variants have only a label.
 */
const looks: Record<ButtonVariant, Look> = {
  primary: { fill: tint, label: onColor, frame: 'base' },
  'main-cta': { fill: accent, label: onColor, frame: 'base' },
  secondary: { fill: stain, label: tintLabel, frame: 'base' },
  text: { label: tintLabel, frame: 'text' },
  'text-black': { label: black, frame: 'text' },
  'text-white': { label: ['lightPrimary', 'lightSecondary'], frame: 'text' },
  'text-destructive': { label: redLabel, frame: 'text' },
  'outline-black': { label: black, border: black, frame: 'outline' },
  'outline-white': { label: white, border: white, frame: 'outline' },
  'destructive-primary': {
    fill: ['uiRedPrimary', 'lightNeutral'],
    label: ['uiLightPrimary', 'lightSecondary'],
    frame: 'base',
  },
  'destructive-secondary': { fill: stain, label: redLabel, frame: 'base' },
  'outline-primary': {
    label: tintLabel,
    border: ['tintPrimary', 'darkSecondary'],
    frame: 'outline',
  },
  'outline-main-cta': {
    label: ['accentPrimary', 'lightSecondary'],
    border: ['accentPrimary', 'darkSecondary'],
    frame: 'outline',
  },
  'outline-destructive-primary': {
    label: redLabel,
    border: ['uiRedPrimary', 'darkSecondary'],
    frame: 'outline',
  },
  'circular-primary': { fill: tint, label: onColor, frame: 'circular' },
  'circular-main-cta': { fill: accent, label: onColor, frame: 'circular' },
  'circular-outline-black': { label: black, border: black, frame: 'circularOutline' },
  'circular-outline-white': { label: white, border: white, frame: 'circularOutline' },
  floating: { fill: ['lightPrimary', 'lightNeutral'], label: tintLabel, frame: 'circular' },
};

/**
 * Looks up both keys of a pair and passes each colour through shade, which leaves it unchanged by
 * default. The pair tint gives the theme's tintPrimary for active and pressed and its lightNeutral
 * for disabled. Without a pair the list is empty, so both names are undefined and all three states
 * become transparent.
 */
function stateColors(
  pair: ColorPair | undefined,
  theme: ThemeColorSet,
  shade = (color: string) => color,
): ButtonStateColors {
  // The steps of a hue stay as they are in every theme.
  const [active, disabled] = (pair ?? []).map((key) =>
    shade((key.startsWith('ui') ? R.color : theme)[key]),
  );
  return {
    active: active ?? 'transparent',
    pressed: active ?? 'transparent',
    disabled: disabled ?? 'transparent',
  };
}

/** The preset of a variant in the theme of the button that is being drawn. */
export function getButtonStyle(variant?: string): ButtonStylePreset {
  const theme = use(ThemeContext);
  // Only the table's own keys count. A name that every object inherits, such as 'toString', gets
  // primary, and so does a missing variant.
  const { fill, label, border, frame } = Object.hasOwn(looks, variant ?? '')
    ? looks[variant as ButtonVariant]
    : looks.primary;
  // Only the border colours go through R.opacity.opaque. The text style is that of the primary
  // button for every variant, while the one that depends on the size comes from
  // getButtonTextStyle.
  return {
    buttonColors: stateColors(fill, theme),
    borderColors: stateColors(border, theme, R.opacity.opaque),
    textColors: stateColors(label, theme),
    containerStyle: frames[frame],
    textStyle: buttonPrimary.textStyle,
  };
}

export function getButtonTextStyle(size: ButtonSize) {
  const sizes = R.style.buttonTextStyle;
  // Checks at run time what the type promises, so an undefined or misspelt size fails here, with
  // its name in the message, and not later as a missing style.
  if (!Object.hasOwn(sizes, String(size))) throw new Error(`Invalid button size ${size}`);
  return sizes[size];
}
