/*
 * Shows the icon input field in four set-ups within a single form: a validated email with an icon,
 * a multiline text with a helper and a limit of 40, a numeric field and a disabled one with a
 * preset value.
 */
import { Field } from '@/form-kit/Field';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import { normalizer } from '@/form-kit/normalizer';
import { validators } from '@/form-kit/validators';
import { MailIcon } from '@/kits/common/pictures/MailIcon';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';
import { sampleTexts } from '../sampleTexts';

export default function IconInputFieldSamples() {
  const { line } = sampleTexts();
  // The fields share one form, so their names must differ to keep their values apart. For the
  // weight, the keyboard type is just a hint to the device and doesn't stop pasted letters; the
  // normalize function is what deals with the value itself. The email field passes its rules as an
  // array to combine two of them.
  return (
    <FormSample label="with an icon, with a counter, for digits only, disabled">
      <Field
        name="email"
        component={IconInputField}
        label={getText('ins_telemarketing_page_contact_detail_form_email_label')}
        rules={[validators.required, validators.email]}
        Icon={MailIcon}
        inputProps={{ keyboardType: 'email-address', autoCapitalize: 'none' }}
      />
      <Field
        name="street"
        component={IconInputField}
        label={getText('ins_health_venaro_tekal_booking_street_address_title')}
        inputProps={{ multiline: true, helper: line, characterRestriction: 40 }}
      />
      <Field
        name="weight"
        component={IconInputField}
        label={getText('ins_health_venaro_tekal_booking_questionnaire_weight_title')}
        normalize={normalizer.numberOnly}
        inputProps={{ keyboardType: 'numeric' }}
      />
      <Field
        name="relationship"
        component={IconInputField}
        label={getText('ins_health_venaro_tekal_booking_relationship_title')}
        defaultValue={line}
        inputProps={{ disabled: true }}
      />
    </FormSample>
  );
}
