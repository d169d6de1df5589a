import { CalendarDateField } from '@/form-kit/inputs/CalendarDateField';
import type { ReadOnlyFieldProps } from '@/form-kit/inputs/ReadOnlyField';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import { clamp } from '@/kits/common/clamp';
import { dateUtils } from '@/shared/dates/dateUtils';
import { dateToYearMonthDay, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { DateInputProps } from './DateInputProps';

interface DateCalendarInputProps extends DateInputProps {
  clearBorder?: boolean;
  inputProps?: ReadOnlyFieldProps;
}

/** A day that is picked in a calendar with public holidays. */
export function DateCalendarInput({
  value,
  onChange,
  error,
  microcopy,
  isEnabled,
  alertInfo,
  field,
  clearBorder,
  inputProps,
  ...question
}: DateCalendarInputProps) {
  const date = yearMonthDayToDate(value);
  const minDate = yearMonthDayToDate(field.minDate);
  const maxDate = yearMonthDayToDate(field.maxDate);
  // The days that can be picked may all lie further away than the calendar reaches from today.
  const nearest = clamp(Date.now(), Number(minDate ?? -Infinity), Number(maxDate ?? Infinity));
  /** Without a day the calendar has ranges of its own. */
  const monthsTo = (bound?: Date) =>
    date && bound && Math.abs(dateUtils.differenceInCalendarMonths(date, bound));
  return (
    <CalendarDateField
      label={getFieldLabel(question)}
      value={date}
      onChange={(picked) => onChange?.(dateToYearMonthDay(picked))}
      error={error}
      touchableProps={{ disabled: !isEnabled }}
      clearBorder={clearBorder}
      inputProps={{ ...inputProps, disabled: !isEnabled, helper: microcopy }}
      calendarProps={{
        current: date ?? new Date(nearest),
        alertInfo,
        minDate,
        maxDate,
        pastScrollRange: monthsTo(minDate),
        futureScrollRange: monthsTo(maxDate),
      }}
    />
  );
}
