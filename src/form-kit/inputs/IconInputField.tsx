import { memo } from 'react';
import { type WithSmartKeyProps, ZNKInputField } from '@/kits/znk';
import type { ZNKInputFieldProps } from '@/kits/znk/controls/ZNKInputField';
import { FieldRow, type FieldRowProps } from './FieldRow';

interface IconInputFieldProps extends FieldRowProps {
  label?: string;
  value?: string | number | null;
  /** Called with the whole text at each change. */
  onChange?: (text: string) => void;
  error?: string;
  'aria-required'?: boolean;
  /** Further properties of the kit's input, which come last: a label or a value among them wins. */
  inputProps?: ZNKInputFieldProps & WithSmartKeyProps;
}

/**
 * A text field with an icon before it:
 *
 *     <Field name="email" component={IconInputField} rules={validators.email} label={…} Icon={MailIcon}
 *       inputProps={{ keyboardType: 'email-address', helper: … }} />
 */
export const IconInputField = memo(function IconInputField({
  label,
  value,
  onChange,
  error,
  inputProps,
  'aria-required': isRequired,
  ...row
}: IconInputFieldProps) {
  return (
    <FieldRow {...row}>
      <ZNKInputField
        label={label}
        error={error}
        // A form may hold a number, and no value where the field is empty.
        value={String(value ?? '')}
        onChangeText={onChange}
        aria-required={isRequired}
        {...inputProps}
      />
    </FieldRow>
  );
});
