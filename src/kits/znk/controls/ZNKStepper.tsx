import { useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { isHalfTyped } from '@/kits/common/isHalfTyped';
import { MinusIcon } from '@/kits/common/pictures/MinusIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { spokenLabelOf } from '@/kits/common/spokenLabel';
import { isAndroid, isWeb } from '@/platform/operatingSystem';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { type ButtonLook, ZNKButton } from './ZNKButton';
import { ZNKInputField } from './ZNKInputField';

export interface ZNKStepperProps {
  /** Where the count starts. Later values don't move it. */
  value?: number | null;
  minValue?: number;
  maxValue?: number;
  /** The look of the field, which the buttons follow. */
  variant?: string;
  onChange?: (count: number) => void;
  minusButtonStyle?: ButtonLook;
  plusButtonStyle?: ButtonLook;
  /** What a screen reader says is counted. */
  accessibilityLabel?: string;
}

const ICON_SIZE = 16;

const Minus = () => (
  <MinusIcon width={ICON_SIZE} height={ICON_SIZE} accentColor={useTheme().tintPrimary} />
);
const Plus = () => (
  <PlusIcon width={ICON_SIZE} height={ICON_SIZE} accentColor={useTheme().tintPrimary} />
);

/** A count between a minus and a plus button, which can be typed too. */
export function ZNKStepper({
  value,
  minValue = 0,
  maxValue = 999,
  variant = ZNKInputField.VARIANT_STANDARD,
  onChange,
  minusButtonStyle,
  plusButtonStyle,
  accessibilityLabel,
}: ZNKStepperProps) {
  const [count, setCount] = useState(value ?? 0);
  const [text, setText] = useState(String(count));
  const isStandard = variant === ZNKInputField.VARIANT_STANDARD;
  const buttonVariant = isStandard ? ZNKButton.VARIANT.SECONDARY : ZNKButton.VARIANT.TEXT;

  function change(newCount: number, newText = String(newCount)) {
    setCount(newCount);
    setText(newText);
    onChange?.(newCount);
  }

  const isNumber = (typed: string) => /^\d+$/.test(typed);
  const inRange = (number: number) => Math.min(Math.max(number, minValue), maxValue);

  function changeText(typed: string) {
    if (!isNumber(typed) || isHalfTyped(typed, minValue)) return setText(typed);
    const newCount = inRange(Number(typed));
    // What is typed stays while it makes no difference: it may be on its way to another number.
    change(newCount, newCount === count ? typed : undefined);
  }

  function leaveField() {
    if (isNumber(text) && isHalfTyped(text, minValue)) change(inRange(Number(text)));
    else setText(String(count));
  }

  return (
    <View style={styles.row}>
      <ZNKButton.Icon
        Icon={Minus}
        accessibilityLabel={spokenLabelOf('decrease', accessibilityLabel)}
        variant={buttonVariant}
        buttonStyle={minusButtonStyle}
        disabled={count <= minValue}
        onPress={() => change(Math.max(count - 1, minValue))}
        innerStyle={styles.button}
      />
      <View style={[styles.field, isStandard ? styles.besideBoxes : styles.besideTexts]}>
        <ZNKInputField
          accessibilityLabel={accessibilityLabel}
          variant={variant}
          textAlign="center"
          clearButtonMode="never"
          keyboardType={isAndroid() ? 'numeric' : 'number-pad'}
          value={text}
          onChangeText={changeText}
          onBlur={leaveField}
          style={isWeb() && inputInBrowser}
        />
      </View>
      <ZNKButton.Icon
        Icon={Plus}
        accessibilityLabel={spokenLabelOf('increase', accessibilityLabel)}
        variant={buttonVariant}
        buttonStyle={plusButtonStyle}
        disabled={count >= maxValue}
        onPress={() => change(Math.min(count + 1, maxValue))}
        innerStyle={styles.button}
      />
    </View>
  );
}

/** A browser gives a field a least width, and some of them buttons of their own. */
const inputInBrowser: TextStyle = { minWidth: 0, ...{ MozAppearance: 'textfield' } };

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: { marginVertical: R.spacing.xxs },
  field: { width: 48 },
  besideBoxes: { marginHorizontal: R.spacing.xxs },
  besideTexts: { marginHorizontal: R.spacing.xs },
});
