import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useKZTheme } from '../theme/useKZTheme';
import { type ButtonGroupChoice, KZButtonGroupItem } from './KZButtonGroupItem';

export interface KZButtonGroupHandle {
  /** Goes back to the selection that the group started with. */
  reset: () => void;
  clear: () => void;
}

export interface KZButtonGroupProps<Value extends string | number> {
  items: ButtonGroupChoice<Value>[];
  /** Read once, when the group appears. */
  initialValues?: Value[];
  /** Called with all that is selected, in the order of selection. */
  onChange: (values: Value[]) => void;
  /** Whether more than one can be selected. */
  multipleValue?: boolean;
  /** Whether the choices scroll sideways in place of wrapping. */
  singleRow?: boolean;
  testID?: string;
  ref?: Ref<KZButtonGroupHandle>;
}

export function KZButtonGroup<Value extends string | number>({
  items,
  initialValues = [],
  onChange,
  multipleValue = false,
  singleRow = false,
  testID,
  ref,
}: KZButtonGroupProps<Value>) {
  const gap = useKZTheme().KZPrimitives.KZSize.md;
  const [initial] = useState(initialValues);
  const [selected, setSelected] = useState(initial);
  const isActive = (value: Value) =>
    multipleValue ? selected.includes(value) : selected[0] === value;

  function select(values: Value[]) {
    onChange(values);
    setSelected(values);
  }

  function toggle(value: Value) {
    if (!multipleValue) return select(isActive(value) ? [] : [value]);
    select(isActive(value) ? selected.filter((other) => other !== value) : [...selected, value]);
  }

  useImperativeHandle(ref, () => ({ reset: () => select(initial), clear: () => select([]) }));

  const chips = items.map((item) => (
    <View key={item.value} style={[styles.chip, { margin: gap / 2 }]}>
      <KZButtonGroupItem {...item} active={isActive(item.value)} onPress={toggle} testID={testID} />
    </View>
  ));

  return singleRow ? (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      testID={testID && `${testID}-singlerow-container`}
    >
      {chips}
    </ScrollView>
  ) : (
    <View
      testID={testID && `${testID}-wrap-container`}
      style={[styles.wrapping, { margin: -gap / 2 }]}
    >
      {chips}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: { flexShrink: 1 },
});
