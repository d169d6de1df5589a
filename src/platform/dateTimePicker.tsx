import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

export interface DateTimeChoice {
  value: Date;
  /** Only the wheels offer both at once. */
  mode: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  onPick: (date: Date) => void;
}

export interface DateTimeDialogOptions extends DateTimeChoice {
  mode: 'date' | 'time';
  /** How Android lets the date be chosen: "spinner" is the one with wheels. */
  display: 'spinner' | 'default' | 'calendar' | 'clock';
  is24Hour?: boolean;
}

const atTime = (day: Date, hours: number, minutes: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes);

const atNoon = (day: Date) => atTime(day, 12, 0);

/**
 * A day goes to the phone and comes back at its noon. For years in which a country's clocks went otherwise, the
 * phone's picker and our engine differ about the time: somebody born in Singapore before 1982 would find and get the
 * day beside their own.
 */
function meetAtNoon<Choice extends DateTimeChoice>(choice: Choice): Choice {
  const { mode, value, minimumDate, maximumDate, onPick } = choice;
  if (mode !== 'date') return choice;
  return {
    ...choice,
    value: atNoon(value),
    minimumDate: minimumDate && atNoon(minimumDate),
    maximumDate: maximumDate && atNoon(maximumDate),
    onPick: (day) => onPick(atTime(day, value.getHours(), value.getMinutes())),
  };
}

/** Opens Android's dialog. Left without a choice, it says nothing. */
export function openDateTimeDialog(choice: DateTimeDialogOptions): void {
  const { onPick, ...options } = meetAtNoon(choice);
  DateTimePickerAndroid.open({ ...options, onValueChange: (_, date) => onPick(date) });
}

export interface DateTimeSpinnerProps extends DateTimeChoice {
  locale: string;
  textColor: string;
}

/** The wheels of an iPhone. Each turn is a pick. */
export function DateTimeSpinner(choice: DateTimeSpinnerProps) {
  const { onPick, ...rest } = meetAtNoon(choice);
  return (
    <NativePicker
      {...rest}
      display="spinner"
      // In dark mode today's date would be white, whatever colour the text has.
      themeVariant="light"
      onValueChange={(_, date) => onPick(date)}
    />
  );
}
