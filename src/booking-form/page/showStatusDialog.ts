import type { StatusDialog } from '../bookingRecords';
import type { BookingDialogHandle } from './BookingDialog';

type PressHandlers = [onPrimaryPress: () => void, onSecondaryPress?: () => void];

/**
 * Shows a dialog that the server describes, whose type says what its buttons do. Tells whether it does: a type may be
 * unknown.
 */
export function showStatusDialog<Type extends string>(
  target: BookingDialogHandle | null,
  { type = '', title, message, primaryText, secondaryText }: StatusDialog,
  actions: Record<Type, PressHandlers>,
): boolean {
  if (!Object.hasOwn(actions, type)) return false;
  const [onPrimaryButtonPress, onSecondaryButtonPress] = actions[type as Type];
  target?.show({
    title,
    message,
    primaryButtonText: primaryText,
    secondaryButtonText: onSecondaryButtonPress && secondaryText,
    onPrimaryButtonPress,
    onSecondaryButtonPress,
  });
  return true;
}
