import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import {
  dateToSpecificDate,
  type SpecificDate,
  specificDateToDate,
} from '@/shared/forms/bookingFormUtils';
import { ClockPicker } from './ClockPicker';

const FORMAT = 'd MMM yyyy, HH:mm';

interface DateTimeInputProps extends Omit<FieldTypeProps<'DATE_TIME'>, 'id'> {
  value?: SpecificDate | null;
  onChange?: (moment: SpecificDate) => void;
  error?: string;
}

function DateTimeInput({
  value,
  onChange,
  error,
  microcopy,
  isEnabled,
  field: { minDateTime, maxDateTime },
  ...question
}: DateTimeInputProps) {
  const date = specificDateToDate(value);
  return (
    <ClockPicker
      mode="datetime"
      formatString={FORMAT}
      label={getFieldLabel(question)}
      date={date}
      onSelect={(picked) => {
        if (!date || !dateUtils.isSameMinute(picked, date)) onChange?.(dateToSpecificDate(picked));
      }}
      error={error}
      disabled={!isEnabled}
      helper={microcopy}
      minDate={specificDateToDate(minDateTime)}
      maxDate={specificDateToDate(maxDateTime)}
    />
  );
}

/** A day and a time. The phone's picker heeds the bounds of the day only: the rules see to the rest. */
export function DateTimeField({ id, ...question }: FieldTypeProps<'DATE_TIME'>) {
  const { isMandatory, field } = question;
  const earliest = specificDateToDate(field.minDateTime);
  const latest = specificDateToDate(field.maxDateTime);

  const checkRange = (value?: SpecificDate | null) => {
    const date = specificDateToDate(value);
    if (date && latest && date > latest) {
      const limit = dateUtils.formatDate(latest, FORMAT);
      return getText('ins_reusable_component_date_time_error_max_time', { limit });
    }
    if (date && earliest && date < earliest) {
      const limit = dateUtils.formatDate(earliest, FORMAT);
      return getText('ins_reusable_component_date_time_error_min_time', { limit });
    }
    return undefined;
  };
  return (
    <Field
      {...question}
      name={id}
      component={DateTimeInput}
      defaultValue={field.defaultValue}
      rules={isMandatory ? [validators.requiredArray, checkRange] : checkRange}
    />
  );
}
