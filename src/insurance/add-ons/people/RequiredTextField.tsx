import { Field } from '@/form-kit/Field';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import type { Rule } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import type { ZNKInputFieldProps } from '@/kits/znk/controls/ZNKInputField';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface RequiredTextFieldProps
  extends Pick<ZNKInputFieldProps, 'autoCapitalize' | 'helper' | 'maxLength'> {
  name: string;
  label: TextKey;
  /** Names the field for automation, where its label doesn't. */
  smartKey?: string;
  defaultValue?: string;
  /** Of what is there. */
  rules?: readonly Rule[];
  /** Whether the text may take several lines. */
  isLong?: boolean;
}

/** A text of a person that an insurer can't do without. */
export const RequiredTextField = ({
  name,
  label,
  smartKey = label,
  defaultValue,
  rules = [],
  isLong = false,
  ...input
}: RequiredTextFieldProps) => (
  <Field
    name={name}
    component={IconInputField}
    label={getText(label)}
    defaultValue={defaultValue}
    rules={[validators.required, ...rules]}
    inputProps={{
      ...input,
      smartKey,
      accessibilityLabel: getText(label),
      multiline: isLong,
    }}
  />
);
