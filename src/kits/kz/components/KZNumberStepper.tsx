import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { isHalfTyped } from '@/kits/common/isHalfTyped';
import { MinusIcon } from '@/kits/common/pictures/MinusIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { withoutFocus } from '@/kits/common/press/fieldFocus';
import { plainInputStyle } from '@/kits/common/press/plainInputStyle';
import { Ring } from '@/kits/common/press/Ring';
import { useHoverable } from '@/kits/common/press/useHoverable';
import { spokenLabelOf } from '@/kits/common/spokenLabel';
import { useKZTheme } from '../theme/useKZTheme';
import { KZButtonIcon } from './KZButtonIcon';

export interface KZNumberStepperProps {
  /** Owned by the caller, who learns of every other number through `onChange`. */
  value?: number;
  onChange?: (value: number) => void;
  minValue?: number;
  maxValue?: number;
  /** By how much a button changes the number. */
  interval?: number;
  disabled?: boolean;
  error?: unknown;
  /** What a screen reader says is counted. */
  accessibilityLabel?: string;
  testID?: string;
}

const FIELD_WIDTH = 48;
const DIGIT_WIDTH = 10;

/** A whole number between a minus and a plus button, which can be typed too. */
export function KZNumberStepper({
  value,
  onChange,
  minValue = 0,
  maxValue = 999,
  interval = 1,
  disabled = false,
  error,
  accessibilityLabel,
  testID,
}: KZNumberStepperProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const [isTouched, setIsTouched] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const [isHovered, hoverable] = useHoverable();
  /** What was typed, until it is a number or the field is left. */
  const [draft, setDraft] = useState<string>();
  const count = Number(value) || 0;
  const text = draft ?? (value == null ? '' : String(value));

  function report(number: number) {
    const newValue = Math.min(Math.max(number, minValue), maxValue);
    if (value == null || newValue !== Number(value)) onChange?.(newValue);
  }
  function change(number: number) {
    setIsTouched(true);
    setDraft(undefined);
    report(number);
  }
  function changeText(typed: string) {
    const digits = typed.replace(/\D/g, '');
    if (isHalfTyped(digits, minValue)) setDraft(digits);
    else change(Number(digits));
  }

  const keepInRange = useEffectEvent(() => report(count));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new range may leave the number outside
  useEffect(() => keepInRange(), [minValue, maxValue]);

  const restingInk = isTouched
    ? KZComponents.KZStyleTextInkPrimary
    : KZComponents.KZStyleTextInkSecondary;
  const restingGround = isHovered
    ? KZComponents.KZStyleSurfaceBgcolorInventory
    : KZComponents.KZStyleSurfaceBgcolor;
  const focusColor = isFocused ? KZComponents.KZStyleLineBordercolorFocus : 'transparent';

  return (
    <View {...hoverable} testID={testID} style={styles.row}>
      <KZButtonIcon
        Icon={MinusIcon}
        accessibilityLabel={spokenLabelOf('decrease', accessibilityLabel)}
        disabled={disabled || count <= minValue}
        onPress={() => change(count - interval)}
      />
      <View style={{ marginHorizontal: KZPrimitives.KZSize.xs }}>
        {error ? (
          <Ring
            offset={1}
            style={{ borderRadius: 4, backgroundColor: KZComponents.KZStyleLineBordercolorError }}
          />
        ) : (
          <Ring offset={3} style={{ borderRadius: 6, backgroundColor: focusColor }} />
        )}
        <View
          style={[
            styles.box,
            (isHovered || isFocused || Boolean(error)) && styles.roundedBox,
            {
              backgroundColor: disabled
                ? KZComponents.KZStyleSurfaceBgcolorDisabled
                : restingGround,
            },
          ]}
        >
          <TextInput
            accessibilityLabel={accessibilityLabel}
            value={text}
            keyboardType="number-pad"
            editable={!disabled}
            {...(disabled && withoutFocus)}
            onChangeText={changeText}
            onFocus={() => setIsFocused(true)}
            onBlur={() => {
              setIsFocused(false);
              if (draft !== undefined) change(Number(draft));
            }}
            style={[
              KZPrimitives.KZTypography.uiLarge,
              plainInputStyle(),
              styles.input,
              {
                width: Math.max(FIELD_WIDTH, text.length * DIGIT_WIDTH),
                color: disabled ? KZComponents.KZStyleTextInkMuted : restingInk,
              },
            ]}
          />
        </View>
      </View>
      <KZButtonIcon
        Icon={PlusIcon}
        accessibilityLabel={spokenLabelOf('increase', accessibilityLabel)}
        disabled={disabled || count >= maxValue}
        onPress={() => change(count + interval)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  box: { minWidth: FIELD_WIDTH, height: 32, justifyContent: 'center' },
  roundedBox: { borderRadius: 4 },
  input: { textAlign: 'center' },
});
