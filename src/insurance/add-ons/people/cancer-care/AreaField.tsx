import { use } from 'react';
import { Field } from '@/form-kit/Field';
import { FormContext } from '@/form-kit/FormContext';
import { OptionSelectField } from '@/form-kit/inputs/OptionSelectField';
import { useFormState } from '@/form-kit/useFormState';
import { validators } from '@/form-kit/validators';
import { findOption, type Option } from '@/insurance/add-ons/people/healthContact';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { type AreaType, useAreas } from './useAreas';

interface AreaFieldProps {
  name: string;
  type: AreaType;
  label: TextKey;
  /** The field of the area around it. */
  parentName?: string;
  /** The fields of the areas within it, which another choice empties. */
  innerNames?: readonly string[];
  defaultValue?: string;
}

/** One level of an address. The field holds the value of its area, and isn't there where an area has none within it. */
export function AreaField({
  name,
  type,
  label,
  parentName = '',
  innerNames = [],
  defaultValue,
}: AreaFieldProps) {
  const form = use(FormContext);
  const parentId = useFormState(({ values }) => values[parentName] as string | undefined);
  const { data, refetch } = useAreas(type, parentId);
  const options = data && (data.addressOptions ?? []);

  // While the list is on its way, or has failed, nobody can know that there is nothing to choose.
  if (type !== 'PROVINCE' && (!parentId || options?.length === 0)) return null;
  return (
    <Field
      name={name}
      component={AreaSelect}
      label={getText(label)}
      smartKey={label}
      options={options}
      fetchOptions={
        options ? undefined : () => refetch({ throwOnError: true, cancelRefetch: false })
      }
      defaultValue={defaultValue}
      rules={validators.required}
      onChange={() =>
        form?.setValue(Object.fromEntries(innerNames.map((inner) => [inner, undefined])))
      }
    />
  );
}

interface AreaSelectProps {
  label: string;
  smartKey: string;
  options?: readonly Option[];
  fetchOptions?: () => Promise<unknown>;
  value?: string;
  onChange?: (value: string) => void;
  error?: string;
}

const AreaSelect = ({ value, onChange, ...field }: AreaSelectProps) => (
  <OptionSelectField
    {...field}
    actionText={getText('ins_cancer_close_label')}
    value={findOption(field.options, value)}
    onChange={(option) => onChange?.(option.value)}
  />
);
