/*
 * Shows a required date field three times: with limits, without a frame and with a notice above
 * the calendar, and disabled. The three share one name without clashing because each sits in a
 * form of its own.
 */
import { Field } from '@/form-kit/Field';
import { CalendarDateField } from '@/form-kit/inputs/CalendarDateField';
import { validators } from '@/form-kit/validators';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { FormSample } from '../FormSample';
import { sampleTexts } from '../sampleTexts';

/**
 * Worked out once when the module loads, so a page left open overnight keeps yesterday as its
 * first day until it is loaded again.
 */
const limits = {
  minDate: new Date(),
  maxDate: dateUtils.getDaysFromNow(90),
  pastScrollRange: 0,
  futureScrollRange: 3,
};

export default function CalendarDateFieldSamples() {
  const { line, paragraph, title } = sampleTexts();
  // Spread into each field before the props that differ. The disabled one also gets a default
  // value, since nobody could pick a date there to meet the required rule.
  const field = {
    component: CalendarDateField,
    label: getText('ins_flight_delay_search_form_departure_date_title'),
    rules: validators.required,
  };
  return (
    <>
      <FormSample label="within three months">
        <Field name="date" {...field} Icon={CalendarIcon} calendarProps={limits} />
      </FormSample>
      <FormSample label="without a frame, with a box of text above the calendar">
        <Field
          name="date"
          {...field}
          clearBorder
          inputProps={{ helper: line }}
          calendarProps={{
            ...limits,
            alertInfo: { alertType: 'info', title, description: paragraph },
          }}
        />
      </FormSample>
      <FormSample label="disabled">
        <Field
          name="date"
          {...field}
          defaultValue={limits.maxDate}
          touchableProps={{ disabled: true }}
          inputProps={{ disabled: true }}
        />
      </FormSample>
    </>
  );
}
