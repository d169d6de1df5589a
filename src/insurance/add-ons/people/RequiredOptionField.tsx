import { Field } from '@/form-kit/Field';
import { OptionSelectField } from '@/form-kit/inputs/OptionSelectField';
import { validators } from '@/form-kit/validators';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { findOption, type Option } from './healthContact';

interface RequiredOptionFieldProps {
  name: string;
  label: TextKey;
  smartKey: string;
  options?: readonly Option[];
  /** The value of the option to begin with. */
  defaultValue?: string | null;
  /** Of the list's close button. */
  actionText?: string;
}

/** One of several options, without which an insurer can't do. The field holds the whole option. */
export const RequiredOptionField = ({
  label,
  defaultValue,
  ...field
}: RequiredOptionFieldProps) => (
  <Field
    {...field}
    component={OptionSelectField<Option>}
    label={getText(label)}
    defaultValue={findOption(field.options, defaultValue)}
    rules={validators.required}
  />
);
