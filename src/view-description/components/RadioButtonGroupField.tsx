import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { ZNKRadioButtonGroup } from '@/kits/znk';
import type { RadioOption } from '@/kits/znk/controls/ZNKRadioButtonGroup';
import { useAccepts } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { isPlainValue } from './fieldValues';
import { recordsOf } from './recordsOf';

interface RadioButtonGroupFieldProps extends FieldNodeProps {
  options?: RadioOption<unknown>[];
}

const RadioButtonGroupField = ({
  id,
  options,
  rules,
  defaultValue,
  style,
}: RadioButtonGroupFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      rules={rules}
      defaultValue={defaultValue}
      accepts={useAccepts(id, isPlainValue)}
      component={ZNKRadioButtonGroup}
      options={recordsOf(options)}
    />
  </View>
);

export default withStyleProvider()(RadioButtonGroupField);
