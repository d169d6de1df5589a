import { DatePickerTrayField } from '@/form-kit/inputs/DatePickerTrayField';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import { dateToYearMonthDay, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { DateInputProps } from './DateInputProps';

/** A day that is picked in the way of the phone. */
export const DateTrayInput = ({
  value,
  onChange,
  error,
  microcopy,
  isEnabled,
  field: { minDate, maxDate },
  ...question
}: DateInputProps) => (
  <DatePickerTrayField
    label={getFieldLabel(question)}
    value={yearMonthDayToDate(value)}
    onChange={(date) => onChange?.(dateToYearMonthDay(date))}
    error={error}
    dateProps={{
      disabled: !isEnabled,
      helper: microcopy,
      minDate: yearMonthDayToDate(minDate),
      maxDate: yearMonthDayToDate(maxDate),
    }}
  />
);
