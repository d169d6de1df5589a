import type { DateTimeChoice, DateTimeDialogOptions, DateTimeSpinnerProps } from './dateTimePicker';

/** The part of "2024-03-05T09:05" that an input of this mode holds. */
const partOf = { date: [0, 10], time: [11, 16] } as const;

function toText(date: Date, mode: DateTimeChoice['mode']): string {
  const local = new Date(date.getTime() - date.getTimezoneOffset() * 60_000);
  return local.toISOString().slice(...partOf[mode]);
}

/** The date with what the input holds put into it. */
function fromText(text: string, { value, mode }: DateTimeChoice): Date {
  return new Date(
    mode === 'date' ? `${text}T${toText(value, 'time')}` : `${toText(value, 'date')}T${text}`,
  );
}

const inputProps = ({ value, mode, minimumDate, maximumDate }: DateTimeChoice) => ({
  type: mode,
  value: toText(value, mode),
  min: minimumDate && mode === 'date' ? toText(minimumDate, mode) : '',
  max: maximumDate && mode === 'date' ? toText(maximumDate, mode) : '',
});

/** Stands for Android's dialog where a phone's screens are tried in a browser. */
export function openDateTimeDialog(options: DateTimeDialogOptions): void {
  const dialog = document.createElement('dialog');
  dialog.innerHTML =
    '<form method="dialog"><input required> <button value="set">OK</button> <button formnovalidate>Cancel</button></form>';
  const input = dialog.querySelector('input') as HTMLInputElement;
  Object.assign(input, inputProps(options));
  dialog.addEventListener('close', () => {
    dialog.remove();
    if (dialog.returnValue === 'set') options.onPick(fromText(input.value, options));
  });
  document.body.append(dialog);
  dialog.showModal();
}

/** Stands for the wheels of an iPhone. */
export function DateTimeSpinner(props: DateTimeSpinnerProps) {
  return (
    <input
      {...inputProps(props)}
      lang={props.locale}
      style={{ padding: 24, color: props.textColor }}
      onChange={({ target }) => target.value && props.onPick(fromText(target.value, props))}
    />
  );
}
