import { R } from '../../theme/R';

/** A text button whose label has one colour in every state. */
export const actionButtonStyle = (color: string) => ({
  ...R.style.buttonText,
  textColors: { active: color, pressed: color, disabled: color },
});
