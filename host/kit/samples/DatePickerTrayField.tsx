/*
 * Shows the date picker tray field inside forms, once as a required date of birth that can't lie
 * in the future and once disabled with a preset date.
 */
import { Field } from '@/form-kit/Field';
import { DatePickerTrayField } from '@/form-kit/inputs/DatePickerTrayField';
import { validators } from '@/form-kit/validators';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';
import { sampleTexts } from '../sampleTexts';

export default function DatePickerTrayFieldSamples() {
  const { line } = sampleTexts();
  // Spread into both fields, so props written after the spread add to it or override it. Months
  // count from zero in a JavaScript Date: new Date(1990, 2, 15) is 15 March, 15/03/1990 in the
  // short form.
  const field = {
    component: DatePickerTrayField,
    label: getText('ins_life_search_form_date_of_birth_title'),
    rules: validators.required,
  };
  return (
    <>
      <FormSample label="a date of birth">
        <Field name="birth" {...field} dateProps={{ maxDate: new Date(), helper: line }} />
      </FormSample>
      <FormSample label="without an icon, in a short form, disabled">
        <Field
          name="birth"
          {...field}
          Icon={null}
          defaultValue={new Date(1990, 2, 15)}
          dateProps={{ formatString: 'dd/MM/yyyy', disabled: true }}
        />
      </FormSample>
    </>
  );
}
