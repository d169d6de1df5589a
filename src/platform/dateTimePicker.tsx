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

/** Opens Android's dialog. Left without a choice, it says nothing. */
export function openDateTimeDialog({ onPick, ...options }: DateTimeDialogOptions): void {
  DateTimePickerAndroid.open({ ...options, onValueChange: (_, date) => onPick(date) });
}

export interface DateTimeSpinnerProps extends DateTimeChoice {
  locale: string;
  textColor: string;
}

/** The wheels of an iPhone. Each turn is a pick. */
export function DateTimeSpinner({ onPick, ...rest }: DateTimeSpinnerProps) {
  return <NativePicker {...rest} display="spinner" onValueChange={(_, date) => onPick(date)} />;
}
