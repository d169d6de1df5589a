/*
 * Sorts the kit's raw colours into the fill, text and border of each kind of button, for its
 * active, pressed and disabled states. The values are taken from the tokens once, at load, and
 * `createStyles` picks from them to build its presets. Since they come from the tokens and not
 * from a theme's colour set, a switch of theme leaves them alone.
 */
import { znkTokens } from './znkTokens';

/**
 * The outline borders take an alpha from `opacity`: `opacity.opaque('#354148')` gives '#354148cc',
 * while the text of the same button keeps '#354148' whole.
 */
const { color, opacity } = znkTokens;

/** A button part's colour in each state of the button. */
export interface ButtonStateColors {
  active: string;
  pressed: string;
  disabled: string;
}

/** A press shows through the touchable, so it changes no colour. */
const states = (active: string, disabled: string): ButtonStateColors => ({
  active,
  pressed: active,
  disabled,
});

/**
 * Light and dark are fixed colours here and not sides of a theme: `uiLightNeutral` is '#F2F3F3'
 * under the dark theme too.
 */
const { uiLightPrimary, uiLightStain, uiLightNeutral, uiLightSecondary } = color;
/**
 * `uiDarkSecondary` is the disabled colour of the white outline, whose active text is light
 * already; the other texts turn to `uiLightSecondary`.
 */
const { uiDarkNeutral, uiDarkSecondary, uiBluePrimary, uiOrangePrimary, uiRedPrimary } = color;

/** The same in every theme. */
export const buttonColors = {
  buttonBgColorPrimary: states(uiBluePrimary, uiLightNeutral),
  buttonTextColorPrimary: states(uiLightPrimary, uiLightSecondary),
  buttonBgColorSecondary: states(uiLightStain, uiLightNeutral),
  buttonTextColorSecondary: states(uiBluePrimary, uiLightSecondary),
  buttonBgColorMainCta: states(uiOrangePrimary, uiLightNeutral),
  buttonTextColorMainCta: states(uiLightPrimary, uiLightSecondary),
  buttonTransparentColor: states('transparent', 'transparent'),
  buttonTextColorText: states(uiBluePrimary, uiLightSecondary),
  buttonTextColorTextBlack: states(uiDarkNeutral, uiLightSecondary),
  buttonTextColorTextWhite: states(uiLightPrimary, uiLightSecondary),
  buttonTextColorTextDestructive: states(uiRedPrimary, uiLightSecondary),
  buttonTextOutlineBlack: states(uiDarkNeutral, uiLightSecondary),
  buttonBorderOutlineBlack: states(opacity.opaque(uiDarkNeutral), opacity.opaque(uiLightSecondary)),
  buttonTextOutlineWhite: states(uiLightNeutral, uiDarkSecondary),
  buttonBorderOutlineWhite: states(opacity.opaque(uiLightNeutral), opacity.opaque(uiDarkSecondary)),
  buttonBgColorDestructivePrimary: states(uiRedPrimary, uiLightNeutral),
  buttonTextColorDestructivePrimary: states(uiLightPrimary, uiLightSecondary),
  buttonBgColorDestructiveSecondary: states(uiLightStain, uiLightNeutral),
  buttonTextColorDestructiveSecondary: states(uiRedPrimary, uiLightSecondary),
};
