import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { ZNKRadioButtonGroup } from '@/kits/znk';
import type { RadioOption } from '@/kits/znk/controls/ZNKRadioButtonGroup';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';

interface RadioButtonGroupFieldProps extends FieldNodeProps {
  options?: RadioOption<unknown>[];
}

const RadioButtonGroupField = ({
  id,
  options = [],
  rules,
  defaultValue,
  style,
}: RadioButtonGroupFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      rules={rules}
      defaultValue={defaultValue}
      component={ZNKRadioButtonGroup}
      options={options}
    />
  </View>
);

export default withStyleProvider()(RadioButtonGroupField);
