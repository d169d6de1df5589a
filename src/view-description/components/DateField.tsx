import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { ZNKDatePicker } from '@/kits/znk';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { type DateObject, dateToObject, objectToDate } from '../dateObjectConverter';
import type { FieldNodeProps } from './FieldNodeProps';

type DatePickerProps = ComponentProps<typeof ZNKDatePicker>;

interface DatePickerInputProps
  extends Omit<DatePickerProps, 'value' | 'onChange' | 'date' | 'onSelect' | 'defaultValue'> {
  value?: DateObject;
  onChange?: (value?: DateObject) => void;
}

const DatePickerInput = ({ value, onChange, ...rest }: DatePickerInputProps) => (
  <ZNKDatePicker
    {...rest}
    date={objectToDate(value)}
    onSelect={(date) => onChange?.(dateToObject(date))}
  />
);

interface DateFieldProps extends FieldNodeProps, Pick<DatePickerProps, 'label' | 'androidMode'> {
  helperText?: string;
  minDate?: DateObject;
  maxDate?: DateObject;
}

const DateField = ({
  id,
  label,
  helperText,
  androidMode,
  minDate,
  maxDate,
  rules,
  defaultValue,
  extraData,
  style,
}: DateFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      smartKey={id}
      rules={rules}
      defaultValue={defaultValue}
      component={DatePickerInput}
      label={label}
      helper={helperText}
      minDate={objectToDate(minDate)}
      maxDate={objectToDate(maxDate)}
      locale={extraData?.locale}
      androidMode={androidMode}
    />
  </View>
);

export default withStyleProvider()(DateField);
