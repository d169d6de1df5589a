import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { IndeterminateIcon } from '@/kits/common/pictures/IndeterminateIcon';
import { ownColors } from '@/kits/common/press/ownColors';
import { withSmartKey } from '../support/smartKeys';
import { type CheckmarkSize, getCheckmarkColor, getCheckmarkSize } from './checkmarkStyle';
import { SelectionControl, type SelectionProps } from './SelectionControl';
import { withControlValue } from './withControlValue';

interface ZNKCheckboxProps extends SelectionProps {
  size?: CheckmarkSize;
  /** The fill while on. */
  color?: string | null;
  indeterminate?: boolean;
  labelStyle?: StyleProp<TextStyle>;
}

function Checkbox({
  value = false,
  disabled = false,
  error,
  size = 'medium',
  color,
  indeterminate = false,
  labelStyle,
  ...rest
}: ZNKCheckboxProps) {
  const { box, mark, ...border } = getCheckmarkSize(size);
  const colors = getCheckmarkColor({ disabled, error, isOn: value || indeterminate, color });
  const Mark = indeterminate ? IndeterminateIcon : CheckIcon;
  return (
    <SelectionControl
      accessibilityRole="checkbox"
      value={value}
      isMixed={indeterminate}
      disabled={disabled}
      labelLook={{ style: labelStyle }}
      {...rest}
    >
      <View
        style={[
          styles.box,
          border,
          { width: box, height: box, backgroundColor: colors.fill, borderColor: colors.border },
        ]}
      >
        <Mark width={mark} height={mark} accentColor={colors.mark} />
      </View>
    </SelectionControl>
  );
}

Checkbox.smartKeyName = ['label', 'description'];

export const ZNKCheckbox = withSmartKey(withControlValue(Checkbox));

const styles = StyleSheet.create({
  box: {
    ...ownColors,
    margin: 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
