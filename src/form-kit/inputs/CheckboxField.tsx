import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { R, ZNKCheckbox } from '@/kits/znk';

interface CheckboxFieldProps
  extends Omit<ComponentProps<typeof ZNKCheckbox>, 'error' | 'smartKey' | 'style' | 'value'> {
  value?: boolean | null;
  /** Turns the label red; the text itself isn't shown. */
  error?: string;
  /** Names the box for automation and, where there is no label, for screen readers. */
  smartKey?: string;
  style?: StyleProp<ViewStyle>;
}

/** A box with its text: `<Field name="isResidence" component={CheckboxField} label={…} />`. */
export const CheckboxField = ({
  value,
  error,
  smartKey,
  style,
  ...checkbox
}: CheckboxFieldProps) => (
  <View style={[styles.field, style]}>
    <ZNKCheckbox
      {...checkbox}
      value={Boolean(value)}
      smartKey={smartKey ? { accessibilityLabel: smartKey } : undefined}
      labelStyle={[styles.label, Boolean(error) && styles.wrongLabel]}
      style={styles.checkbox}
    />
  </View>
);

const styles = StyleSheet.create({
  field: { marginTop: R.spacing.xs },
  checkbox: { padding: 0 },
  label: { ...R.typography.uiBaseline, color: R.color.uiDarkPrimary },
  wrongLabel: { color: R.color.uiRedPrimary },
});
