import { Field } from '@/form-kit/Field';
import { ZNKCheckboxGroup, ZNKText } from '@/kits/znk';
import type { CheckboxOption } from '@/kits/znk/controls/ZNKCheckboxGroup';
import { useAccepts } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { isList } from './fieldValues';
import { recordsOf } from './recordsOf';

interface CheckboxGroupProps {
  label?: string;
  helperText?: string;
  options: CheckboxOption<unknown>[];
  value?: unknown[] | null;
  onChange?: (value: unknown[]) => void;
  error?: string;
}

const TitledCheckboxGroup = ({
  label,
  helperText,
  options,
  value,
  onChange,
  error,
}: CheckboxGroupProps) => (
  <>
    <ZNKText variant="title-2">{label}</ZNKText>
    <ZNKText variant="ui-tiny" ink={error ? 'alert' : 'secondary'}>
      {error || helperText}
    </ZNKText>
    <ZNKCheckboxGroup options={options} value={value ?? []} onChange={onChange} />
  </>
);

interface CheckboxGroupFieldProps
  extends FieldNodeProps,
    Pick<CheckboxGroupProps, 'helperText' | 'options'> {
  title?: string;
}

const CheckboxGroupField = ({ id, title, helperText, options, rules }: CheckboxGroupFieldProps) => (
  <Field
    name={id}
    rules={rules}
    accepts={useAccepts(id, isList)}
    component={TitledCheckboxGroup}
    label={title}
    helperText={helperText}
    options={recordsOf(options)}
  />
);

export default withStyleProvider()(CheckboxGroupField);
