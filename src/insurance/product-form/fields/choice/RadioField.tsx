import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type {
  FieldTypeProps,
  ReusableComponentOption,
} from '@/insurance/product-form/ReusableComponent';
import { DetailedRadioGroup } from './DetailedRadioGroup';

interface RadioInputProps extends Omit<FieldTypeProps<'RADIO'>, 'id'> {
  value?: ReusableComponentOption | null;
  onChange?: (option: ReusableComponentOption) => void;
  error?: string;
}

/** Holds the chosen option whole. */
const RadioInput = ({
  value: chosen,
  onChange,
  error,
  isEnabled,
  microcopy,
  field: { options = [] },
  ...question
}: RadioInputProps) => (
  <DetailedRadioGroup
    label={getFieldLabel(question)}
    helper={microcopy}
    disabled={!isEnabled}
    options={options}
    value={chosen?.value}
    onChange={(value) => {
      const option = options.find((candidate) => candidate.value === value);
      if (option) onChange?.(option);
    }}
    error={error}
  />
);

export const RadioField = ({ id, ...question }: FieldTypeProps<'RADIO'>) => (
  <Field
    {...question}
    name={id}
    component={RadioInput}
    defaultValue={question.field.defaultValue}
    rules={question.isMandatory ? validators.requiredArray : undefined}
  />
);
