import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { IndeterminateIcon } from '@/kits/common/pictures/IndeterminateIcon';
import { withSmartKey } from '../support/smartKeys';
import { R } from '../theme/R';
import { type CheckmarkSize, getCheckmarkColor, getCheckmarkSize } from './checkmarkStyle';
import { withControlValue } from './withControlValue';
import { ZNKText } from './ZNKText';

export interface ZNKCheckboxProps {
  value?: boolean;
  /** Called with the negation of `value`. */
  onChange?: (value: boolean) => void;
  label?: string;
  description?: string;
  color?: string | null;
  disabled?: boolean;
  size?: CheckmarkSize;
  error?: boolean;
  indeterminate?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  'aria-checked'?: boolean;
}

const READER_ACTIONS = [{ name: 'activate' }];

function Checkbox({
  value = false,
  onChange,
  label,
  description,
  color,
  disabled = false,
  size = 'medium',
  error,
  indeterminate = false,
  labelStyle,
  style,
  accessibilityLabel,
  testID,
  'aria-checked': ariaChecked,
}: ZNKCheckboxProps) {
  const { box, mark, ...border } = getCheckmarkSize(size);
  const colors = getCheckmarkColor({ disabled, error, isOn: value || indeterminate, color });
  const Mark = indeterminate ? IndeterminateIcon : CheckIcon;
  const change = () => onChange?.(!value);

  /** A reader meets the label as the checkbox, and the box where there is no label. */
  const forReaders = {
    accessible: true,
    accessibilityRole: 'checkbox',
    accessibilityState: { checked: indeterminate ? 'mixed' : value, disabled },
    accessibilityLabel,
    accessibilityActions: disabled ? undefined : READER_ACTIONS,
    onAccessibilityAction: change,
    testID,
  } as const;

  return (
    <Pressable
      accessible={false}
      focusable={false}
      aria-checked={ariaChecked}
      disabled={disabled}
      onPress={change}
      style={({ pressed }) => [styles.control, pressed && styles.pressed, style]}
    >
      <View
        {...(!label && forReaders)}
        style={[
          styles.box,
          border,
          { width: box, height: box, backgroundColor: colors.fill, borderColor: colors.border },
        ]}
      >
        <Mark width={mark} height={mark} accentColor={colors.mark} />
      </View>
      {label ? (
        <View style={styles.texts}>
          <ZNKText {...forReaders} style={labelStyle}>
            {label}
          </ZNKText>
          {description ? (
            <ZNKText variant="ui-tiny" ink={disabled ? 'muted' : 'secondary'}>
              {description}
            </ZNKText>
          ) : null}
        </View>
      ) : null}
    </Pressable>
  );
}

Checkbox.smartKeyName = ['label', 'description'];

export const ZNKCheckbox = withSmartKey(withControlValue(Checkbox));

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignSelf: 'flex-start', padding: R.spacing.m },
  pressed: { opacity: R.opacity.seeThrough() },
  box: { margin: 2, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  texts: { flexShrink: 1, marginLeft: R.spacing.s },
});
