import type { ComponentProps, ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { withControlValue } from './withControlValue';
import { ZNKCheckbox } from './ZNKCheckbox';

export interface CheckboxOption<Value>
  extends Omit<ComponentProps<typeof ZNKCheckbox>, 'value' | 'onChange' | 'ref'> {
  value: Value;
}

interface ZNKCheckboxGroupProps<Value> {
  options: CheckboxOption<Value>[];
  value?: Value[];
  onChange?: (value: Value[]) => void;
}

function CheckboxGroup({ options, value = [], onChange }: ZNKCheckboxGroupProps<unknown>) {
  const { borderSubtle, lightPrimary } = useTheme();
  const toggle = (option: unknown) =>
    onChange?.(
      value.includes(option) ? value.filter((ticked) => ticked !== option) : [...value, option],
    );
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {options.map(({ value: option, ...checkbox }) => (
        <View key={String(option)} style={[styles.row, { borderBottomColor: borderSubtle }]}>
          <ZNKCheckbox
            style={[styles.checkbox, { backgroundColor: lightPrimary }]}
            {...checkbox}
            value={value.includes(option)}
            onChange={() => toggle(option)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

export const ZNKCheckboxGroup = withControlValue(CheckboxGroup) as <Value>(
  props: ZNKCheckboxGroupProps<Value>,
) => ReactElement;

const styles = StyleSheet.create({
  row: { borderBottomWidth: R.border.width.thin },
  checkbox: { padding: R.spacing.m },
});
