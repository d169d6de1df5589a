import { ScrollView, StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import type { ReadOnlyFieldProps } from '@/form-kit/inputs/ReadOnlyField';
import { TrayField } from '@/form-kit/inputs/TrayField';
import { R, ZNKStepper, ZNKText } from '@/kits/znk';
import type { ZNKStepperProps } from '@/kits/znk/controls/ZNKStepper';
import { getText } from '@/localisation/i18nFacade';
import type { StyleParts } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { readNumber } from './readNumber';

type Part = 'container' | 'stepperGroupContainer' | 'stepperGroupTitle' | 'stepperGroupSubtitle';

/** One counted item. What else it holds is for its stepper. */
interface Stepper extends Pick<ZNKStepperProps, 'variant'> {
  title?: string;
  subtitle?: string;
  minNumber?: number;
  maxNumber?: number;
  defaultValue?: number;
}

interface StepperGroupListProps {
  options: Stepper[];
  value?: number[] | null;
  onChange: (value: number[]) => void;
  style: StyleParts<Part>;
}

const StepperGroupList = ({ options, value, onChange, style }: StepperGroupListProps) => (
  <ScrollView keyboardShouldPersistTaps="handled">
    {options.map(
      ({ title, subtitle, minNumber, maxNumber, defaultValue: _, ...stepper }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the position is what tells the counts apart.
        <View key={index} style={style.stepperGroupContainer}>
          <View style={styles.texts}>
            <ZNKText style={[R.typography.title3, style.stepperGroupTitle]}>{title}</ZNKText>
            <ZNKText style={style.stepperGroupSubtitle}>{subtitle}</ZNKText>
          </View>
          <View>
            <ZNKStepper
              {...stepper}
              minValue={readNumber(minNumber)}
              maxValue={readNumber(maxNumber)}
              value={value?.[index]}
              onChange={(count) => onChange(Object.assign([...(value ?? [])], { [index]: count }))}
            />
          </View>
        </View>
      ),
    )}
  </ScrollView>
);

interface StepperGroupTrayInputProps
  extends Omit<ReadOnlyFieldProps, 'value' | 'onChange' | 'style' | 'defaultValue'> {
  options: Stepper[];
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
    value={
      value ? options.map(({ title }, index) => `${value[index] ?? 0} ${title}`).join(', ') : ''
    }
    tray={{
      component: StepperGroupList,
      // The counts can be typed too.
      avoidKeyboard: true,
      options,
      value,
      onChange,
      primaryButtonText: buttonText,
      style: listStyle,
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

const StepperGroupField = ({
  id,
  steppers = [],
  label,
  helperText,
  buttonText,
  rules,
  style,
}: StepperGroupFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      rules={rules}
      defaultValue={steppers.map(startOf)}
      component={StepperGroupTrayInput}
      label={label}
      helper={helperText}
      buttonText={buttonText}
      options={steppers}
      listStyle={style}
    />
  </View>
);

const styles = StyleSheet.create({ texts: { flexShrink: 1 } });

const defaultStyles = StyleSheet.create({
  stepperGroupContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  stepperGroupTitle: { ...R.typography.weightRegular, color: R.color.uiDarkPrimary },
  stepperGroupSubtitle: {
    ...R.typography.weightRegular,
    fontSize: 10,
    lineHeight: 16,
    color: R.color.uiDarkPrimary,
  },
});

export default withStyleProvider<Part>({ defaultStyles })(StepperGroupField);
