import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ReusableComponentOption } from '@/insurance/product-form/ReusableComponent';
import { ZNKCheckbox } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ChoiceGroup, type ChoiceGroupProps, getItemKey } from './ChoiceGroup';

type Value = ReusableComponentOption['value'];

interface MultiColumnCheckboxGroupProps extends ChoiceGroupProps {
  options?: readonly ReusableComponentOption[];
  /** Those of the ticked options. */
  value?: readonly Value[];
  onChange?: (value: Value[]) => void;
  listContainerStyle?: StyleProp<ViewStyle>;
}

/** Checkboxes, of which any number can be ticked. */
export const MultiColumnCheckboxGroup = ({
  value = [],
  onChange,
  listContainerStyle,
  ...group
}: MultiColumnCheckboxGroupProps) => (
  <ChoiceGroup
    {...group}
    listStyle={listContainerStyle}
    renderOption={({ label, description, value: option }) => {
      const others = value.filter((ticked) => ticked !== option);
      const isTicked = others.length < value.length;
      return (
        <ZNKCheckbox
          smartKey={getItemKey(group.smartKey)}
          label={label}
          description={description}
          value={isTicked}
          onChange={() => onChange?.(isTicked ? others : [...others, option])}
          disabled={group.disabled}
          color={group.color}
          labelStyle={group.disabled && styles.disabledLabel}
          style={styles.checkbox}
        />
      );
    }}
  />
);

const styles = StyleSheet.create({
  checkbox: { paddingHorizontal: 0, paddingVertical: appResources.spacing.xs },
  disabledLabel: { color: appResources.color.uiLightSecondary },
});
