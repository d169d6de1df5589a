import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { DROPDOWN_TYPE } from '@/insurance/product-form/reusableComponentConstants';
import { DropdownPageInput } from './DropdownPageInput';
import { DropdownTrayInput } from './DropdownTrayInput';
import { DropdownWheelInput } from './DropdownWheelInput';

const inputs = {
  TRAY: DropdownTrayInput,
  PAGE: DropdownPageInput,
  PICKER_TRAY: DropdownWheelInput,
};

/** One choice of several. A dropdown of a kind that nobody knows is left out. */
export function DropdownField({ id, ...question }: FieldTypeProps<'DROPDOWN'>) {
  const { isMandatory, field } = question;
  const input = field.type && inputs[field.type];
  if (!input) return null;
  return (
    <Field
      {...question}
      name={id}
      component={input}
      // A wheel starts at its default, but nothing is chosen on it until it is saved.
      defaultValue={field.type === DROPDOWN_TYPE.PICKER_TRAY ? undefined : field.defaultValue}
      rules={isMandatory ? validators.required : undefined}
    />
  );
}
