import { Field } from '@/form-kit/Field';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import type { Rule } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import type { INPUT_FIELD_TYPE } from '@/insurance/product-form/reusableComponentConstants';
import type { ZNKInputFieldProps } from '@/kits/znk/controls/ZNKInputField';
import { getFieldLabel } from './getFieldLabel';

type Kinds<Value> = { [kind in keyof typeof INPUT_FIELD_TYPE]?: Value };

const ruleOf: Kinds<Rule> = {
  ALPHABETIC: validators.alphabeticOnly,
  ALPHANUMERIC: validators.alphanumericOnly,
  NUMERIC: validators.numberOnly,
  EMAIL: validators.email,
};

const keyboardOf: Kinds<ZNKInputFieldProps['keyboardType']> = {
  NUMERIC: 'numeric',
  EMAIL: 'email-address',
};

/** A text of one line or more. */
export function TextField({
  id,
  microcopy,
  isEnabled,
  isMandatory,
  title,
  field: { type = 'DEFAULT', minChars, maxChars, regex, regexErrorMessage = '', ...field },
}: FieldTypeProps<'TEXT'>) {
  const rules = [
    isMandatory && validators.required,
    maxChars && validators.maxLength(maxChars),
    minChars && validators.minLength(minChars),
    ruleOf[type],
    regex && validators.regex(regex, regexErrorMessage),
  ];
  return (
    <Field
      name={id}
      component={IconInputField}
      label={getFieldLabel({ title, isMandatory })}
      defaultValue={field.defaultValue}
      rules={rules.filter((rule) => typeof rule === 'function')}
      inputProps={{
        disabled: !isEnabled,
        helper: microcopy,
        multiline: field.isMultiline,
        characterRestriction:
          maxChars && minChars ? { min: minChars, max: maxChars } : maxChars || undefined,
        keyboardType: keyboardOf[type],
      }}
    />
  );
}
