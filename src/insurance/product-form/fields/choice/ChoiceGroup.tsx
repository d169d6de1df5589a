import { type ReactElement, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FieldContext } from '@/form-kit/FormContext';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** What the groups of checkboxes and of radio buttons have in common for their callers. */
export interface ChoiceGroupProps {
  /** Stands above the list. */
  label?: string;
  noLabel?: boolean;
  /** Stands under the label. */
  helper?: string;
  /** Stands under the list. */
  error?: string;
  numColumns?: number;
  disabled?: boolean;
  /** Of the marks. */
  color?: string;
  /** What automation knows the group by: the label by this key and "_label", the options by it and "_item". */
  smartKey?: string;
  style?: StyleProp<ViewStyle>;
}

interface ChoiceListProps<Option> extends ChoiceGroupProps {
  options?: readonly Option[];
  renderOption: (option: Option) => ReactElement;
  listStyle?: StyleProp<ViewStyle>;
  accessibilityRole?: 'radiogroup';
}

/** Options in columns of equal width, with a title above them and an error below. */
export const ChoiceGroup = <Option extends { value: unknown }>({
  label,
  noLabel = false,
  helper,
  error,
  numColumns = 1,
  smartKey,
  style,
  options = [],
  renderOption,
  listStyle,
  accessibilityRole,
}: ChoiceListProps<Option>) => (
  <View
    ref={use(FieldContext)?.place}
    accessibilityRole={accessibilityRole}
    accessibilityLabel={label}
    style={[styles.group, style]}
  >
    {label && !noLabel ? (
      <ZNKText variant="title-3" smartKey={smartKey && `${smartKey}_label`}>
        {label}
      </ZNKText>
    ) : null}
    {helper ? (
      <ZNKText variant="ui-tiny" ink="secondary">
        {helper}
      </ZNKText>
    ) : null}
    <View style={[styles.list, listStyle]}>
      {options.map((option) => (
        <View key={String(option.value)} style={{ width: `${100 / numColumns}%` }}>
          {renderOption(option)}
        </View>
      ))}
    </View>
    {error ? (
      <ZNKText variant="ui-tiny" ink="alert" accessibilityLiveRegion="polite">
        {error}
      </ZNKText>
    ) : null}
  </View>
);

export const getItemKey = (smartKey?: string) =>
  smartKey ? { accessibilityLabel: `${smartKey}_item` } : undefined;

const styles = StyleSheet.create({
  group: { marginTop: appResources.spacing.s },
  list: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: appResources.spacing.xxs },
});
