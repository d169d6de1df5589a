/*
 * Gives line dividers four fixed colours, two dark and two light ones.
 */
import { R } from '../theme/R';

/** The same in every theme. */
const lineDividerColors = {
  darkDivide: R.color.uiDarkSecondary,
  darkSubtle: R.color.darkNeutral,
  lightDivide: R.color.lightSecondary,
  lightSubtle: R.color.lightNeutral,
};

export default lineDividerColors;
