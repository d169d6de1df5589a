import { createElement } from 'react';
import type { DateTimeDialogOptions, DateTimeSpinnerProps } from './dateTimePicker';

/** A browser has none of a phone's pickers. Where phone screens are tried in one, the page around draws them. */
export function openDateTimeDialog(options: DateTimeDialogOptions): void {
  const dialog = document.createElement('date-time-dialog');
  document.body.append(Object.assign(dialog, { options }));
}

export function DateTimeSpinner({ onPick, ...rest }: DateTimeSpinnerProps) {
  const onchange = ({ target }: { target: { value: Date } }) => onPick(target.value);
  return createElement('date-time-wheels', { ...rest, onchange });
}
