/*
 * Shows a checkbox that must be ticked and one that reveals a further field. The second works
 * through the form's state: ticking it changes a value that Residence watches, which then draws
 * the address field.
 */
import { Field } from '@/form-kit/Field';
import { CheckboxField } from '@/form-kit/inputs/CheckboxField';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import { useFormState } from '@/form-kit/useFormState';
import { validators } from '@/form-kit/validators';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';

/**
 * Has to be rendered inside a form, next to the checkbox whose name it reads.
 */
function Residence() {
  // Before the first tick the value may be missing, and Boolean turns that into false. Unticking
  // returns null below, which takes the field out of the tree.
  const isElsewhere = useFormState(({ values }) => Boolean(values.isResidenceAddress));
  if (!isElsewhere) return null;
  return (
    <Field
      name="residenceStreetAddress"
      component={IconInputField}
      label={getText('ins_health_venaro_tekal_booking_street_address_title')}
      rules={validators.required}
    />
  );
}

export default function CheckboxFieldSamples() {
  return (
    <>
      <FormSample label="must be ticked">
        <Field
          name="consent"
          component={CheckboxField}
          label={getText('ins_flight_cti_telemarketing_checkbox_label')}
          rules={validators.required}
        />
      </FormSample>
      <FormSample label="asks for more: what was typed isn't sent when it is unticked">
        <Field
          name="isResidenceAddress"
          component={CheckboxField}
          label={getText('ins_health_cancer_insurance_booking_different_residential_address_title')}
        />
        <Residence />
      </FormSample>
    </>
  );
}
