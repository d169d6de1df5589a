import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { DateCalendarInput } from './DateCalendarInput';
import { DateTrayInput } from './DateTrayInput';

const inputs = { DEFAULT: DateTrayInput, CALENDAR: DateCalendarInput };

/** A day. The bounds hold for what can be picked, not for what was there before. */
export function DateField({ id, ...question }: FieldTypeProps<'DATE'>) {
  const { isMandatory, field } = question;
  const input = field.type && inputs[field.type];
  if (!input) return null;
  return (
    <Field
      {...question}
      name={id}
      component={input}
      defaultValue={field.defaultValue}
      rules={isMandatory ? validators.required : undefined}
    />
  );
}
