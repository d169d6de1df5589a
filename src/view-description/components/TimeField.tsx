import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { ZNKTimePicker } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useAccepts } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { isTimeObject, objectToTime, type TimeObject, timeToObject } from '../timeObjectConverter';
import type { FieldNodeProps } from './FieldNodeProps';

type TimePickerProps = ComponentProps<typeof ZNKTimePicker>;

interface TimeFieldPickerProps
  extends Omit<TimePickerProps, 'value' | 'onChange' | 'time' | 'onSelect' | 'defaultValue'> {
  value?: TimeObject;
  onChange?: (value: TimeObject) => void;
}

const TimeFieldPicker = ({ value, onChange, ...rest }: TimeFieldPickerProps) => {
  const time = objectToTime(value);
  return (
    <ZNKTimePicker
      title={getText('general_form_vd_time_field_title')}
      primaryButtonText={getText('general_form_vd_select_field_primary_button')}
      secondaryButtonText={getText('general_form_vd_select_field_secondary_button')}
      {...rest}
      // Without a time the picker shows the present one, which the form doesn't hold.
      {...(!time && { value: '' })}
      time={time}
      onSelect={(selected) => onChange?.(timeToObject(selected))}
    />
  );
};

interface TimeFieldProps
  extends FieldNodeProps,
    Pick<TimePickerProps, 'label' | 'hourLabel' | 'minuteLabel'> {
  helperText?: string;
}

const TimeField = ({
  id,
  label,
  helperText,
  hourLabel,
  minuteLabel,
  rules,
  defaultValue,
  extraData,
  style,
}: TimeFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      smartKey={id}
      rules={rules}
      defaultValue={defaultValue}
      accepts={useAccepts(id, isTimeObject)}
      component={TimeFieldPicker}
      label={label}
      helper={helperText}
      locale={extraData?.locale}
      hourLabel={hourLabel}
      minuteLabel={minuteLabel}
    />
  </View>
);

export default withStyleProvider()(TimeField);
