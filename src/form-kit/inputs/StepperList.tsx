import { ScrollView, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { R, ZNKStepper, ZNKText } from '@/kits/znk';
import type { ZNKStepperProps } from '@/kits/znk/controls/ZNKStepper';

/** One counted kind. What it has beside its texts is for its stepper: `minValue`, `maxValue`. */
export interface StepperOption extends Omit<ZNKStepperProps, 'value' | 'onChange'> {
  title?: string;
  subtitle?: string;
}

interface StepperListProps {
  options: readonly StepperOption[];
  /** A count for each option, by its place. */
  value?: readonly (number | undefined)[] | null;
  onChange?: (value: number[]) => void;
  /** Both mark every row, for those who drive the screens automatically. */
  accessibilityLabel?: string;
  testID?: string;
  style?: { row?: ViewStyle; title?: TextStyle; subtitle?: TextStyle };
}

/** A stepper for each kind of thing that is counted, as the content of a tray. */
export const StepperList = ({
  options,
  value,
  onChange,
  accessibilityLabel,
  testID,
  style = {},
}: StepperListProps) => (
  <ScrollView keyboardShouldPersistTaps="handled">
    {options.map(({ title, subtitle, ...stepper }, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: the place is what tells the counts apart.
        key={index}
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        style={[styles.row, style.row]}
      >
        <View style={styles.texts}>
          <ZNKText style={[R.typography.title3, styles.title, style.title]}>{title}</ZNKText>
          <ZNKText style={[styles.subtitle, style.subtitle]}>{subtitle}</ZNKText>
        </View>
        <View>
          <ZNKStepper
            accessibilityLabel={title}
            {...stepper}
            value={value?.[index]}
            onChange={(count) =>
              onChange?.(Object.assign([...(value ?? [])], { [index]: count }) as number[])
            }
          />
        </View>
      </View>
    ))}
  </ScrollView>
);

/** Every count with its kind, such as "2 Adults, 0 Children". */
export const describeCounts = (
  options: readonly StepperOption[],
  value: StepperListProps['value'],
): string =>
  value
    ? options.map(({ title }, index) => `${value[index] ?? 0} ${title ?? ''}`.trim()).join(', ')
    : '';

const { color, spacing, typography } = R;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  texts: { flexShrink: 1, marginRight: spacing.m },
  title: { ...typography.weightRegular, color: color.uiDarkPrimary },
  subtitle: {
    ...typography.weightRegular,
    fontSize: 10,
    lineHeight: 16,
    color: color.uiDarkPrimary,
  },
});
