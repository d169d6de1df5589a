import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { AirportSelectInput } from './AirportSelectInput';

/** An airport, of which the answer holds the code. */
export const AirportField = ({
  id,
  title,
  isMandatory,
  isEnabled,
  style,
  field,
}: FieldTypeProps<'AIRPORT'>) => (
  <Field
    name={id}
    component={AirportSelectInput}
    label={getFieldLabel({ title, isMandatory })}
    isEnabled={isEnabled}
    style={style}
    defaultValue={field.defaultValue}
    rules={isMandatory ? validators.required : undefined}
  />
);
