import type { View } from 'react-native';
import { isFocusVisible } from './isFocusVisible';

/** Here a mark would have to be another one for each field. */
export const fieldMark = {};

const FIELDS =
  ':is(a, button, input, textarea, [tabindex]):not(:disabled, [tabindex="-1"], [inert] *)';

/** Moves the focus to the field in a box, unless the press came from a finger: that would open the keyboard. */
export function focusField(box: View): void {
  const field = (box as object as Element).querySelector<HTMLElement>(FIELDS);
  if (isFocusVisible()) field?.focus({ preventScroll: true });
}
