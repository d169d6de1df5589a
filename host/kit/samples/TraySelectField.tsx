/*
 * Shows a form field whose value is picked in a tray, once among three options and once disabled
 * with a single one. The form holds the number of an option while the input shows its label, so
 * the value is read back from the form state and matched to a label on each render.
 */
import { Field } from '@/form-kit/Field';
import { TraySelectField } from '@/form-kit/inputs/TraySelectField';
import { useFormState } from '@/form-kit/useFormState';
import { validators } from '@/form-kit/validators';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';
import { sampleTexts } from '../sampleTexts';

interface PeriodFieldProps {
  options: { value: number; label: string }[];
  isDisabled?: boolean;
}

function PeriodField({ options, isDisabled }: PeriodFieldProps) {
  // Read in a child of FormSample, so the hook runs below that wrapper and not beside it.
  const period = useFormState(({ values }) => values.period);
  return (
    <Field
      name="period"
      component={TraySelectField}
      label={getText('ins_life_search_form_coverage_period_title')}
      rules={validators.required}
      Icon={ClockIcon}
      trayProps={{ options, disabled: isDisabled }}
      inputProps={{
        value: options.find(({ value }) => value === period)?.label ?? '',
        disabled: isDisabled,
      }}
    />
  );
}

export default function TraySelectFieldSamples() {
  const { title, line } = sampleTexts();
  // The place in the array becomes the value: 0, 1, and 2 for '10', so slice(2) leaves { value: 2,
  // label: '10' }. The label lookup compares with ===, so 0 counts as a choice, and a period
  // without a match shows ''.
  const options = [title, line, '10'].map((label, value) => ({ value, label }));
  return (
    <>
      <FormSample label="three options, with long texts">
        <PeriodField options={options} />
      </FormSample>
      <FormSample label="a single option, chosen at once">
        <PeriodField options={options.slice(2)} isDisabled />
      </FormSample>
    </>
  );
}
