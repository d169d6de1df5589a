/*
 * Builds the button presets from two parts: a paint, which is a tuple of colour sets, and a frame,
 * which holds paddings, corners, border width and elevation. `preset` lays the frame over a common
 * base and fills in a border colour where the paint has none. Paints and frames are made once, at
 * load, and shared, while each call of `createStyles` returns new presets.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { type ButtonStateColors, buttonColors as colors } from './buttonColors';
import { type ThemeColorSet, ThemeDefault } from './themeColorSets';
import { znkStyles, znkTokens } from './znkTokens';

/** The look that a button takes as its `buttonStyle`. */
export interface ButtonStylePreset {
  buttonColors: ButtonStateColors;
  /**
   * Transparent in each state when the paint names no border.
   */
  borderColors: ButtonStateColors;
  textColors: ButtonStateColors;
  containerStyle: ViewStyle;
  textStyle: TextStyle;
}

const { spacing, border } = znkTokens;

/**
 * The other frames are spread over this one, so they name only what differs.
 */
const baseFrame = {
  paddingVertical: spacing.xs,
  paddingHorizontal: spacing.s,
  borderRadius: border.radius.default,
};
/**
 * `paddingVertical` is left out, so a text button keeps the 8 of the base frame and its height
 * with it.
 */
const textFrame = { borderRadius: 0, paddingHorizontal: 0 };
/** As large as a frame without a border. */
const outlineFrame = {
  paddingVertical: spacing.xs - border.width.thick,
  paddingHorizontal: spacing.s - border.width.thick,
  borderWidth: border.width.thick,
};
const round = { borderRadius: 24 };
/**
 * The elevation belongs to this frame, so the round outline buttons, which use the next one, have
 * none.
 */
const floatingFrame = { ...znkStyles.elevation.hover, ...round };
/**
 * With a border of 1 the paddings are 8 - 1 = 7 and 12 - 1 = 11, and the radius of 24 replaces the
 * 6 of the base frame.
 */
const roundOutlineFrame = { ...outlineFrame, ...round };

/**
 * Serves both as the missing fill and as the missing border, so a preset has all three colour sets
 * in any case.
 */
const none = colors.buttonTransparentColor;

/**
 * The order counts: all three places have the same type, so the compiler would accept a fill and a
 * text that are swapped.
 */
type Paint = [background: ButtonStateColors, text: ButtonStateColors, border?: ButtonStateColors];

const primary: Paint = [colors.buttonBgColorPrimary, colors.buttonTextColorPrimary];
const mainCta: Paint = [colors.buttonBgColorMainCta, colors.buttonTextColorMainCta];
const secondary: Paint = [colors.buttonBgColorSecondary, colors.buttonTextColorSecondary];
const outlineBlack: Paint = [none, colors.buttonTextOutlineBlack, colors.buttonBorderOutlineBlack];
const outlineWhite: Paint = [none, colors.buttonTextOutlineWhite, colors.buttonBorderOutlineWhite];
const destructivePrimary: Paint = [
  colors.buttonBgColorDestructivePrimary,
  colors.buttonTextColorDestructivePrimary,
];
const destructiveSecondary: Paint = [
  colors.buttonBgColorDestructiveSecondary,
  colors.buttonTextColorDestructiveSecondary,
];

/**
 * `preset(primary)` gets transparent borders from the default, and its undefined frame spreads to
 * nothing, which leaves the base frame as it is.
 */
const preset = (
  [buttonColors, textColors, borderColors = none]: Paint,
  frame?: ViewStyle,
): ButtonStylePreset => ({
  buttonColors,
  borderColors,
  textColors,
  containerStyle: { ...baseFrame, ...frame },
  textStyle: { textAlign: 'center', ...znkStyles.textWeightMediumStyle },
});

/** The button presets. Only the floating one follows the given colours. */
export function createStyles({ lightPrimary, lightNeutral }: ThemeColorSet = ThemeDefault) {
  // These two keys change with the theme: '#FFFFFF' and '#F2F3F3' in the light set, '#03121A' and
  // '#354148' in the dark one. The button's text colours stay the same in both.
  const floating = { active: lightPrimary, pressed: lightPrimary, disabled: lightNeutral };
  return {
    buttonTextStyle: {
      small: { fontSize: 14, lineHeight: 16 },
      medium: { fontSize: 16, lineHeight: 24 },
      large: { fontSize: 20, lineHeight: 32 },
    },
    buttonPrimary: preset(primary),
    buttonMainCta: preset(mainCta),
    buttonSecondary: preset(secondary),
    buttonText: preset([none, colors.buttonTextColorText], textFrame),
    buttonTextBlack: preset([none, colors.buttonTextColorTextBlack], textFrame),
    buttonTextWhite: preset([none, colors.buttonTextColorTextWhite], textFrame),
    buttonTextDestructive: preset([none, colors.buttonTextColorTextDestructive], textFrame),
    buttonOutlineBlack: preset(outlineBlack, outlineFrame),
    buttonOutlineWhite: preset(outlineWhite, outlineFrame),
    buttonDestructivePrimary: preset(destructivePrimary),
    buttonDestructiveSecondary: preset(destructiveSecondary),
    buttonCircularPrimary: preset(primary, floatingFrame),
    buttonCircularMainCta: preset(mainCta, floatingFrame),
    buttonCircularOutlineBlack: preset(outlineBlack, roundOutlineFrame),
    buttonCircularOutlineWhite: preset(outlineWhite, roundOutlineFrame),
    buttonFloating: preset([floating, colors.buttonTextColorSecondary], floatingFrame),
  };
}
