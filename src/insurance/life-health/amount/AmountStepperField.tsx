import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { clamp } from '@/kits/common/clamp';
import { MinusIcon } from '@/kits/common/pictures/MinusIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { spokenLabelOf } from '@/kits/common/spokenLabel';
import { ZNKInputField } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid } from '@/platform/operatingSystem';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { moneyNumber } from '@/shared/money/moneyNumber';
import { useFirmValue } from '../useFirmValue';
import { HoldButton } from './HoldButton';
import { type AmountGrid, toGrid } from './toGrid';

export interface AmountStepperHandle {
  /** Ends the typing, and gives the amount that the field now shows. */
  commit(): number;
}

interface AmountStepperFieldProps extends Partial<AmountGrid> {
  /** Where the amount starts. Later values don't move it. */
  value?: number;
  /** Called with every new amount, at a bound also with the same. */
  onChange?: (amount: number) => void;
  currency?: string;
  /** Names the parts for automation, each with an ending of its own. */
  smartKey?: string;
  /** What a screen reader says is set. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AmountStepperHandle>;
}

interface Held {
  amount: number;
  /** While the field is typed in: the text, and the number that it stands for, if it does. */
  typed?: { text: string; amount?: number };
}

/** Digits with marks between them. A minus is taken too, and ends at the lowest amount. */
const TYPEABLE = /^-?(\s*|[\d.,]+)$/;
/** With more of them a number is no longer exact. */
const MAX_DIGITS = 15;

/** An amount between a minus and a plus button, which go on while they are held. It can be typed too. */
export function AmountStepperField({
  value = 0,
  minValue = 0,
  maxValue = 1000,
  step = 1,
  onChange,
  currency,
  smartKey,
  accessibilityLabel,
  style,
  ref,
}: AmountStepperFieldProps) {
  const grid = { minValue, maxValue, step };
  const [held, setHeld] = useState<Held>(() => ({ amount: toGrid(value, grid) }));
  /** Typing, its end and the next step can all come before the next drawing. */
  const latest = useRef(held);
  const hold = (next: Held) => {
    latest.current = next;
    setHeld(next);
  };

  const writeBare = (amount: number) =>
    currency
      ? currencyValueFormatter.formatWithoutSymbol({ amount, currency })
      : moneyNumber(`${Math.trunc(amount)}`, '.', `${maxValue}`.length);
  const write = (amount: number) =>
    currency ? currencyValueFormatter.format({ amount, currency }) : writeBare(amount);

  const readAmount = () => {
    const { amount, typed } = latest.current;
    return typed?.amount === undefined ? amount : toGrid(typed.amount, grid);
  };
  const finishTyping = () => {
    if (!latest.current.typed) return;
    const amount = readAmount();
    hold({ amount });
    onChange?.(amount);
  };

  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({
    commit() {
      finishTyping();
      input.current?.blur();
      return latest.current.amount;
    },
  }));

  const stepBy = (distance: number) => {
    const { typed } = latest.current;
    const next = clamp(readAmount() + distance, minValue, maxValue);
    hold({ amount: next, typed: typed && { text: writeBare(next), amount: next } });
    onChange?.(next);
  };

  const [shownText, showText] = useFirmValue(held.typed?.text ?? write(held.amount));
  const type = (text: string) => {
    showText(text);
    if (!TYPEABLE.test(text)) return;
    const digits = text.replace(/[^\d-]/g, '').slice(0, MAX_DIGITS);
    const { amount } = latest.current;
    if (digits === '') hold({ amount, typed: { text: '', amount: 0 } });
    else if (digits === '-') hold({ amount, typed: { text: '-' } });
    else hold({ amount, typed: { text: writeBare(Number(digits)), amount: Number(digits) } });
  };

  const getKey = (part: string) => smartKey && `${smartKey}_${part}`;
  return (
    <View style={[styles.row, style]}>
      <HoldButton
        Icon={Minus}
        text=""
        smartKey={getKey('minus_button')}
        accessibilityLabel={spokenLabelOf('decrease', accessibilityLabel)}
        onStep={() => stepBy(-step)}
        innerStyle={styles.button}
      />
      <View style={styles.field}>
        <ZNKInputField
          ref={input}
          variant={ZNKInputField.VARIANT_STANDARD}
          label=""
          smartKey={getKey('input_field')}
          accessibilityLabel={accessibilityLabel}
          textAlign="center"
          keyboardType={isAndroid() ? 'numeric' : 'number-pad'}
          value={shownText}
          onChangeText={type}
          onFocus={() => {
            const { amount } = latest.current;
            // A mark that is typed stands between thousands, so there is no fraction to change.
            hold({ amount, typed: { text: writeBare(Math.trunc(amount)), amount } });
          }}
          onBlur={finishTyping}
        />
      </View>
      <HoldButton
        Icon={Plus}
        text=""
        smartKey={getKey('plus_button')}
        accessibilityLabel={spokenLabelOf('increase', accessibilityLabel)}
        onStep={() => stepBy(step)}
        innerStyle={styles.button}
      />
    </View>
  );
}

const { color, spacing } = appResources;

const iconLook = { width: 16, height: 16, accentColor: color.uiLightPrimary };
const Minus = () => <MinusIcon {...iconLook} />;
const Plus = () => <PlusIcon {...iconLook} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  /** As high as the field. */
  button: { marginVertical: spacing.xxs },
  field: { flex: 1 },
});
