import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import type { ReadOnlyFieldProps } from '@/form-kit/inputs/ReadOnlyField';
import { describeCounts, StepperList, type StepperOption } from '@/form-kit/inputs/StepperList';
import { TrayField } from '@/form-kit/inputs/TrayField';
import { getText } from '@/localisation/i18nFacade';
import type { StyleParts } from '@/platform/viewDescription/types';
import { useAccepts } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { isList } from './fieldValues';
import { readNumber } from './readNumber';
import { recordsOf } from './recordsOf';

type Part = 'container' | 'stepperGroupContainer' | 'stepperGroupTitle' | 'stepperGroupSubtitle';

/** One counted item as a server sends it. What else it holds is for its stepper. */
interface Stepper extends Omit<StepperOption, 'minValue' | 'maxValue'> {
  minNumber?: number;
  maxNumber?: number;
  defaultValue?: number;
}

const toOption = ({
  minNumber,
  maxNumber,
  defaultValue: _,
  ...stepper
}: Stepper): StepperOption => ({
  ...stepper,
  minValue: readNumber(minNumber),
  maxValue: readNumber(maxNumber),
});

interface StepperGroupTrayInputProps
  extends Omit<ReadOnlyFieldProps, 'value' | 'onChange' | 'style' | 'defaultValue'> {
  options: StepperOption[];
  value?: number[] | null;
  onChange?: (value: number[]) => void;
  buttonText?: string;
  listStyle: StyleParts<Part>;
}

const StepperGroupTrayInput = ({
  options,
  value,
  onChange,
  buttonText = getText('general_form_vd_select_field_primary_button'),
  listStyle,
  ...field
}: StepperGroupTrayInputProps) => (
  <TrayField
    {...field}
    value={describeCounts(options, value)}
    tray={{
      component: StepperList,
      // The counts can be typed too.
      avoidKeyboard: true,
      options,
      value,
      onChange,
      primaryButtonText: buttonText,
      style: {
        row: listStyle.stepperGroupContainer,
        title: listStyle.stepperGroupTitle,
        subtitle: listStyle.stepperGroupSubtitle,
      },
    }}
  />
);

const startOf = ({ defaultValue, minNumber }: Stepper) =>
  readNumber(defaultValue) || readNumber(minNumber) || 0;

interface StepperGroupFieldProps
  extends FieldNodeProps<Part>,
    Pick<StepperGroupTrayInputProps, 'label' | 'buttonText'> {
  helperText?: string;
  steppers?: Stepper[];
}

function StepperGroupField({
  id,
  steppers: givenSteppers,
  label,
  helperText,
  buttonText,
  rules,
  style,
}: StepperGroupFieldProps) {
  const steppers = recordsOf(givenSteppers);
  return (
    <View style={style.container}>
      <Field
        name={id}
        rules={rules}
        defaultValue={steppers.map(startOf)}
        accepts={useAccepts(id, isList)}
        component={StepperGroupTrayInput}
        label={label}
        helper={helperText}
        buttonText={buttonText}
        options={steppers.map(toOption)}
        listStyle={style}
      />
    </View>
  );
}

export default withStyleProvider<Part>()(StepperGroupField);
