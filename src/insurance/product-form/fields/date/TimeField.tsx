import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { getText } from '@/localisation/i18nFacade';
import type { HourMinute } from '@/shared/forms/bookingFormUtils';
import { ClockPicker } from './ClockPicker';

interface TimePickerFieldProps {
  value?: HourMinute | null;
  onChange?: (time: HourMinute) => void;
  label: string;
  error?: string;
  helper?: string;
  disabled: boolean;
}

/** On a day when no clock is changed, and of this year: a phone's picker and our engine differ about older times. */
const toDate = ({ hour, minute }: HourMinute) =>
  new Date(new Date().getFullYear(), 0, 1, hour, minute);

const TimePickerField = ({ value, onChange, ...field }: TimePickerFieldProps) => (
  <ClockPicker
    {...field}
    mode="time"
    formatString="HH:mm"
    date={value ? toDate(value) : undefined}
    onSelect={(date) => onChange?.({ hour: date.getHours(), minute: date.getMinutes() })}
  />
);

const minutesOf = ({ hour, minute }: HourMinute) => hour * 60 + minute;

const print = ({ hour, minute }: HourMinute) =>
  [hour, minute].map((number) => String(number).padStart(2, '0')).join(':');

/** A time of day. The phone's picker knows no bounds: the rules do. */
export function TimeField({
  id,
  title,
  isMandatory,
  microcopy,
  isEnabled,
  field: { defaultValue, minTime, maxTime },
}: FieldTypeProps<'TIME'>) {
  const checkRange = (time?: HourMinute | null) => {
    if (!time) return undefined;
    if (maxTime && minutesOf(time) > minutesOf(maxTime)) {
      return getText('ins_reusable_component_time_error_max_time', { limit: print(maxTime) });
    }
    if (minTime && minutesOf(time) < minutesOf(minTime)) {
      return getText('ins_reusable_component_time_error_min_time', { limit: print(minTime) });
    }
    return undefined;
  };
  return (
    <Field
      name={id}
      component={TimePickerField}
      label={getFieldLabel({ title, isMandatory })}
      defaultValue={defaultValue}
      rules={isMandatory ? [validators.requiredArray, checkRange] : checkRange}
      disabled={!isEnabled}
      helper={microcopy}
    />
  );
}
