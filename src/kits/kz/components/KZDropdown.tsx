import { Fragment } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DismissArea } from '@/kits/common/overlay/DismissArea';
import { useKZTheme } from '../theme/useKZTheme';
import { type KZDropdownChoice, KZDropdownItem } from './KZDropdownItem';

interface KZDropdownProps<Value> {
  items: KZDropdownChoice<Value>[];
  onItemSelect?: (selection: { value: Value | string; label: string }) => void;
  /** The value of the selected item. */
  selectedItem?: Value;
  /** Asks to hide the list: on a press beside it, the back button or Escape. */
  onDismiss?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  itemTestId?: string;
}

/** A list of choices that floats over what follows it. Its caller places, shows and hides it. */
export function KZDropdown<Value>({
  items,
  onItemSelect,
  selectedItem,
  onDismiss,
  containerStyle,
  itemTestId,
}: KZDropdownProps<Value>) {
  const { KZComponents, KZElevation } = useKZTheme();
  const borderColor = KZComponents.KZStyleCardBordercolor;
  return (
    <View style={styles.holder}>
      {onDismiss && <DismissArea onDismiss={onDismiss} />}
      <ScrollView
        accessibilityRole="radiogroup"
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        testID={itemTestId}
        style={[
          styles.list,
          { borderColor, borderRadius: KZComponents.KZStyleCardRadiusCompact },
          KZElevation.elevation2,
          containerStyle,
        ]}
      >
        {items.map(({ value: ownValue, ...item }, index) => {
          const value = ownValue === undefined ? item.label : ownValue;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells items apart for certain.
            <Fragment key={index}>
              {index > 0 && <View style={[styles.separator, { backgroundColor: borderColor }]} />}
              <KZDropdownItem
                {...item}
                value={value}
                active={value === selectedItem}
                isFirst={index === 0}
                isLast={index === items.length - 1}
                onItemSelect={onItemSelect}
              />
            </Fragment>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', width: '100%', zIndex: 999 },
  list: { maxHeight: 217, borderWidth: 1 },
  separator: { height: 1 },
});
