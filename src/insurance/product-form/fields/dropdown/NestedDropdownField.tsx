import { type ComponentProps, type ComponentType, use } from 'react';
import { Field } from '@/form-kit/Field';
import { FormContext } from '@/form-kit/FormContext';
import { validators } from '@/form-kit/validators';
import type {
  FieldTypeProps,
  ReusableComponentOption,
} from '@/insurance/product-form/ReusableComponent';
import { DropdownPageInput } from './DropdownPageInput';
import { DropdownTrayInput } from './DropdownTrayInput';

const inputs: Record<'TRAY' | 'PAGE', ComponentType<ComponentProps<typeof DropdownPageInput>>> = {
  TRAY: DropdownTrayInput,
  PAGE: DropdownPageInput,
};

/** A choice that fills other fields of its form. */
export function NestedDropdownField({
  id,
  title,
  isMandatory,
  microcopy,
  isEnabled,
  field: { type, options, defaultValue, isMultiline, nestedValue },
}: FieldTypeProps<'DROPDOWN_NESTED'>) {
  const form = use(FormContext);
  const input = type && inputs[type];
  if (!input) return null;
  // The tray chooses a single option by itself, and only a choice fills the other fields.
  const isChosenByTray = type === 'TRAY' && options?.length === 1;
  return (
    <Field
      name={id}
      component={input}
      title={title}
      isMandatory={isMandatory}
      microcopy={microcopy}
      isEnabled={isEnabled}
      field={{ options, isMultiline }}
      canRepeat
      defaultValue={isChosenByTray ? undefined : defaultValue}
      rules={isMandatory ? validators.required : undefined}
      onChange={({ value }: ReusableComponentOption) => form?.setValue(nestedValue?.[value] ?? {})}
    />
  );
}
