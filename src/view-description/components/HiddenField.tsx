import { Field } from '@/form-kit/Field';
import type { FieldNodeProps } from './FieldNodeProps';

interface HiddenFieldProps extends Pick<FieldNodeProps, 'id' | 'rules'> {
  value?: unknown;
}

/** A value that a form carries along. */
const HiddenField = ({ id, rules, value }: HiddenFieldProps) => (
  <Field name={id} rules={rules} defaultValue={value} value={value} />
);

export default HiddenField;
