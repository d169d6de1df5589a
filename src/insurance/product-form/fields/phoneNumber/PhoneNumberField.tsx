import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { type PhoneNumber, PhoneNumberInput } from './PhoneNumberInput';

/** A number that may stay open still has to be one. Its code is asked for only where the number is. */
const optional = (value?: PhoneNumber | null) =>
  value?.phoneNumber ? validators.phoneNumber(value.phoneNumber) : undefined;

const mandatory = (value?: PhoneNumber | null) =>
  validators.required(value?.countryCode && value.phoneNumber) ?? optional(value);

export function PhoneNumberField({
  id,
  isMandatory,
  isEnabled,
  microcopy,
  field: { defaultCountryCode: countryCode, defaultPhoneNumber: phoneNumber },
}: FieldTypeProps<'PHONENUMBER'>) {
  return (
    <Field
      name={id}
      component={PhoneNumberInput}
      defaultValue={countryCode || phoneNumber ? { countryCode, phoneNumber } : undefined}
      rules={isMandatory ? mandatory : optional}
      isMandatory={isMandatory}
      isEnabled={isEnabled}
      microcopy={microcopy}
    />
  );
}
