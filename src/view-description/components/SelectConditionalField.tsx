import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { useFormState } from '@/form-kit/useFormState';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { getIdentifier } from './getIdentifier';
import { recordsOf } from './recordsOf';
import { SelectInput, type SelectOption } from './SelectInput';

interface GroupingOption extends SelectOption {
  /** Names the nodes that belong to this option. */
  fieldGroup?: string;
}

interface SelectConditionalFieldProps extends FieldNodeProps {
  title?: string;
  options?: GroupingOption[];
  buttonText?: string;
  fieldGroupList?: Record<string, ViewDescriptionData> | null;
}

export function SelectConditionalField({
  id,
  title,
  options,
  buttonText,
  rules,
  defaultValue,
  fieldGroupList,
  style,
}: SelectConditionalFieldProps) {
  const value = useFormState(({ values }) => values[id]);
  const group = value
    ? recordsOf(options).find((option) => option.value === value)?.fieldGroup
    : undefined;
  return (
    <View {...getIdentifier(id)}>
      <View style={style.container}>
        <Field
          name={id}
          rules={rules}
          defaultValue={defaultValue}
          component={SelectInput}
          label={title}
          options={options}
          primaryButtonText={buttonText}
        />
      </View>
      {group && <ViewDescription data={fieldGroupList?.[group]} />}
    </View>
  );
}

export default withStyleProvider()(SelectConditionalField);
