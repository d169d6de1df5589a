import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import { validators } from '@/form-kit/validators';
import {
  type PhoneNumber,
  PhoneNumberInput,
} from '@/insurance/product-form/fields/phoneNumber/PhoneNumberInput';
import type { TelemarketingContactDetail } from '@/insurance/telemarketing/telemarketingLead';
import { getText } from '@/localisation/i18nFacade';

interface TelemarketingContactFieldsProps {
  /** What the fields start with. */
  detail?: TelemarketingContactDetail;
  /** Called with the name of a field that loses the focus. */
  onBlur: (name: keyof TelemarketingContactDetail) => void;
}

const nameRules = [
  validators.required,
  validators.alphabeticOnly,
  validators.minLength(4),
  validators.maxLength(255),
];

const emailRules = [validators.required, validators.email, validators.maxLength(255)];

/** How long a number is with its code, but without the plus. */
const SHORTEST = 10;
const LONGEST = 20;

function checkPhone({ countryCode = '', phoneNumber = '' }: PhoneNumber): string | undefined {
  if (!/^\d+$/.test(phoneNumber)) return getText('ins_form_number_only_error_message');
  const number = (countryCode + phoneNumber).replace('+', '');
  return validators.minLength(SHORTEST)(number) ?? validators.maxLength(LONGEST)(number);
}

/** Whom to call. */
export const TelemarketingContactFields = ({ detail, onBlur }: TelemarketingContactFieldsProps) => (
  <View>
    <Field
      name="name"
      component={IconInputField}
      label={getText('ins_telemarketing_page_contact_detail_form_name_label')}
      defaultValue={detail?.name ?? ''}
      rules={nameRules}
      inputProps={{ textContentType: 'name', autoComplete: 'name', onBlur: () => onBlur('name') }}
    />
    <Field
      name="email"
      component={IconInputField}
      label={getText('ins_telemarketing_page_contact_detail_form_email_label')}
      defaultValue={detail?.email ?? ''}
      rules={emailRules}
      inputProps={{
        keyboardType: 'email-address',
        textContentType: 'emailAddress',
        autoComplete: 'email',
        autoCapitalize: 'none',
        onBlur: () => onBlur('email'),
      }}
    />
    <Field
      name="phone"
      component={PhoneNumberInput}
      defaultValue={detail?.phone}
      rules={[validators.required, checkPhone]}
      isMandatory
      isEnabled
      onBlur={() => onBlur('phone')}
    />
  </View>
);
