/*
 * Gives the measures and colours of a check mark for its size and state. A size outside the table
 * counts as medium. For the colours, disabled outranks error, and error outranks the fill that the
 * caller asks for, which shows only while the mark is on.
 */
import { R } from '../theme/R';

const { border, color } = R;

const sizes = {
  large: { box: 28, mark: 24, borderRadius: border.radius.default, borderWidth: border.width.bold },
  medium: {
    box: 20,
    mark: 16,
    borderRadius: border.radius.default,
    borderWidth: border.width.thick,
  },
  small: { box: 16, mark: 14, borderRadius: 4, borderWidth: border.width.thick },
};

export type CheckmarkSize = keyof typeof sizes;

export const getCheckmarkSize = (size: string) =>
  Object.hasOwn(sizes, size) ? sizes[size as CheckmarkSize] : sizes.medium;

interface CheckmarkState {
  disabled?: boolean;
  error?: boolean;
  /** Ticked or indeterminate. */
  isOn: boolean;
  /** The fill while on. */
  color?: string | null;
}

export function getCheckmarkColor({ disabled, error, isOn, color: fill }: CheckmarkState) {
  if (disabled) {
    return {
      fill: color.uiLightNeutral,
      border: isOn ? color.uiLightNeutral : color.uiLightSecondary,
      mark: color.uiLightSecondary,
    };
  }
  // Null and undefined both lead to the blue default. While the mark is off, this value is not
  // used.
  const onFill = error ? color.uiRedPrimary : (fill ?? color.uiBluePrimary);
  if (isOn) return { fill: onFill, border: onFill, mark: color.uiLightPrimary };
  return {
    fill: color.uiLightPrimary,
    border: error ? color.uiRedPrimary : color.uiDarkSecondary,
    mark: color.uiLightSecondary,
  };
}
