import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CheckboxControl } from './CheckboxControl';
import type { FieldNodeProps } from './FieldNodeProps';

interface CheckboxFieldProps extends FieldNodeProps {
  label?: string;
}

const CheckboxField = ({ id, label, rules, defaultValue, style }: CheckboxFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      rules={rules}
      defaultValue={defaultValue}
      component={CheckboxControl}
      label={label}
    />
  </View>
);

export default withStyleProvider()(CheckboxField);
