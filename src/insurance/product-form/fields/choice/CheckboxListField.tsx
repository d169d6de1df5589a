import { Field } from '@/form-kit/Field';
import type { Rule } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type {
  FieldTypeProps,
  ReusableComponentOption,
} from '@/insurance/product-form/ReusableComponent';
import { MultiColumnCheckboxGroup } from './MultiColumnCheckboxGroup';

type Options = ReusableComponentOption[];

interface CheckboxListInputProps extends Omit<FieldTypeProps<'CHECKBOX'>, 'id'> {
  value?: Options | null;
  onChange?: (options: Options) => void;
  error?: string;
}

/** Holds the ticked options whole, in the order in which they are offered. */
const CheckboxListInput = ({
  value,
  onChange,
  error,
  isEnabled,
  microcopy,
  field: { options = [] },
  ...question
}: CheckboxListInputProps) => (
  <MultiColumnCheckboxGroup
    label={getFieldLabel(question)}
    helper={microcopy}
    disabled={!isEnabled}
    options={options}
    value={value?.map((option) => option.value)}
    onChange={(ticked) => onChange?.(options.filter((option) => ticked.includes(option.value)))}
    error={error}
  />
);

/** Who need not answer may tick nothing, but not too little. */
const optional =
  (rule: Rule): Rule =>
  (options: Options | null) =>
    options?.length ? rule(options as never) : undefined;

export function CheckboxListField({ id, ...question }: FieldTypeProps<'CHECKBOX'>) {
  const { isMandatory, field } = question;
  const { minSelected, maxSelected } = field;
  const enough = minSelected ? validators.minSelected(minSelected) : undefined;
  const rules = [
    isMandatory && validators.requiredArray,
    enough && (isMandatory ? enough : optional(enough)),
    maxSelected && validators.maxSelected(maxSelected),
  ];
  return (
    <Field
      {...question}
      name={id}
      component={CheckboxListInput}
      defaultValue={field.defaultValue}
      rules={rules.filter((rule) => typeof rule === 'function')}
    />
  );
}
