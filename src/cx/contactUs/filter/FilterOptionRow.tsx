import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { readAlone } from '@/kits/common/press/readAlone';
import { KZCheckbox, KZPrimitives, KZRadioButton, KZText, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { isiOS } from '@/platform/operatingSystem';

const Type = { RADIO: 0, CHECKBOX: 1 } as const;

const controls = {
  [Type.RADIO]: { Control: KZRadioButton, role: 'radio' },
  [Type.CHECKBOX]: { Control: KZCheckbox, role: 'checkbox' },
} as const;

interface FilterOptionRowProps {
  label?: string;
  type: (typeof Type)[keyof typeof Type];
  selected: boolean;
  onPress: () => void;
  filterType: 'product' | 'purchase-status';
  index: number;
  /** Stands before the label. */
  children?: ReactNode;
}

export function FilterOptionRow({
  label,
  type,
  selected,
  onPress,
  filterType,
  index,
  children,
}: FilterOptionRowProps) {
  const { KZComponents } = useKZTheme();
  const { Control, role } = controls[type];
  const name = `${filterType}-filter-${index}`;
  return (
    <ZNKTouchableWrapper
      onPress={onPress}
      // A reader and the keyboard meet the control itself.
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      testID={`button-${name}`}
    >
      <View
        style={[
          styles.row,
          selected && { backgroundColor: KZComponents.KZStyleSurfaceBgcolorInventory },
        ]}
      >
        {children}
        <View {...(isiOS() && readAlone)} style={styles.label}>
          <KZText variant="uiLarge" testID={`label-${name}`}>
            {label}
          </KZText>
        </View>
        <View testID={`${role}-${name}`}>
          <Control value={selected} onChange={() => onPress()} accessibilityLabel={label} />
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

FilterOptionRow.Type = Type;

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.md,
    paddingVertical: KZSize.md,
    paddingHorizontal: KZSize.lg,
  },
  label: { flex: 1 },
});
