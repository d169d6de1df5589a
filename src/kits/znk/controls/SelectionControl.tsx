import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { R } from '../theme/R';
import { ZNKText, type ZNKTextProps } from './ZNKText';

/** What a checkbox and a radio button have in common for their callers. */
export interface SelectionProps {
  value?: boolean;
  /** Called with the negation of `value`. */
  onChange?: (value: boolean) => void;
  label?: string;
  /** A second text, drawn only under a label. */
  description?: string;
  disabled?: boolean;
  error?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  'aria-checked'?: boolean;
}

interface SelectionControlProps extends SelectionProps {
  accessibilityRole: 'checkbox' | 'radio';
  isMixed?: boolean;
  labelLook?: Pick<ZNKTextProps, 'variant' | 'ink' | 'style'>;
  /** The box or the circle. */
  children: ReactElement;
}

/** A mark with its texts beside it, pressed as one. */
export function SelectionControl({
  accessibilityRole,
  value = false,
  isMixed = false,
  onChange,
  label,
  labelLook,
  description,
  disabled = false,
  style,
  accessibilityLabel = label,
  testID,
  'aria-checked': ariaChecked,
  children,
}: SelectionControlProps) {
  return (
    <PressArea
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={label && description}
      accessibilityState={{ checked: isMixed ? 'mixed' : value }}
      aria-checked={ariaChecked}
      testID={label ? undefined : testID}
      disabled={disabled}
      onPress={() => onChange?.(!value)}
      pressedOpacity={R.opacity.seeThrough()}
      style={[styles.control, style]}
    >
      {children}
      {label ? (
        <View style={styles.texts}>
          <ZNKText {...labelLook} testID={testID}>
            {label}
          </ZNKText>
          {description ? (
            <ZNKText variant="ui-tiny" ink={disabled ? 'muted' : 'secondary'}>
              {description}
            </ZNKText>
          ) : null}
        </View>
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    padding: R.spacing.m,
  },
  texts: { flexShrink: 1, marginLeft: R.spacing.s },
});
