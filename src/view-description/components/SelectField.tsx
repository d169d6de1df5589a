import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { getIdentifier } from './getIdentifier';
import { SelectInput, type SelectOption } from './SelectInput';

interface SelectFieldProps extends FieldNodeProps {
  title?: string;
  options?: SelectOption[];
  primaryButtonText?: string | null;
  secondaryButtonText?: string;
  /** Stands in for an empty `primaryButtonText`. */
  buttonText?: string;
}

function SelectField(props: SelectFieldProps) {
  const { id, title, options, secondaryButtonText, buttonText, rules, defaultValue, style } = props;
  // A node that names the text, if only to leave it empty, gets the other one.
  const primaryButtonText =
    'primaryButtonText' in props ? props.primaryButtonText || buttonText : undefined;
  return (
    <View {...getIdentifier(id)} style={style.container}>
      <Field
        name={id}
        smartKey={id}
        rules={rules}
        defaultValue={defaultValue}
        component={SelectInput}
        label={title}
        options={options}
        primaryButtonText={primaryButtonText || undefined}
        secondaryButtonText={secondaryButtonText}
      />
    </View>
  );
}

export default withStyleProvider()(SelectField);
