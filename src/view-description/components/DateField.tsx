import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { ZNKDatePicker } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useAccepts, useFault } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { type DateObject, dateToObject, isDateObject, objectToDate } from '../dateObjectConverter';
import type { FieldNodeProps } from './FieldNodeProps';

type DatePickerProps = ComponentProps<typeof ZNKDatePicker>;

interface DatePickerInputProps
  extends Omit<DatePickerProps, 'value' | 'onChange' | 'date' | 'onSelect' | 'defaultValue'> {
  value?: DateObject;
  onChange?: (value?: DateObject) => void;
}

const DatePickerInput = ({ value, onChange, ...rest }: DatePickerInputProps) => (
  <ZNKDatePicker
    iosDoneText={getText('insurance_done_label_tray_date')}
    iosCancelText={getText('insurance_cancel_label_tray_date')}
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

/** The day that a node limits the choice to. One that it names in part limits nothing. */
function useLimit(id: string, limit: DateObject | undefined): Date | undefined {
  const date = objectToDate(limit);
  useFault(limit && !date && `the field "${id}" has a limit that is no day`);
  return date;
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
}: DateFieldProps) => {
  const earliest = useLimit(id, minDate);
  const latest = useLimit(id, maxDate);
  useFault(
    earliest && latest && latest < earliest && `the limits of the field "${id}" leave no day`,
  );
  return (
    <View style={style.container}>
      <Field
        name={id}
        smartKey={id}
        rules={rules}
        defaultValue={defaultValue}
        accepts={useAccepts(id, isDateObject)}
        component={DatePickerInput}
        label={label}
        helper={helperText}
        minDate={earliest}
        maxDate={latest}
        locale={extraData?.locale}
        androidMode={androidMode}
      />
    </View>
  );
};

export default withStyleProvider()(DateField);
