import type { AccessibilityActionEvent, ViewProps } from 'react-native';

interface ThumbAccessOptions {
  value: number;
  minimum: number;
  maximum: number;
  label?: string;
  /** What is read in place of the bare number. */
  text?: string;
  isDisabled: boolean;
  /** Called with the number of steps up, or down when negative; far too many lead to an end of the scale. */
  onStep: (steps: number) => void;
}

/** More steps than any scale has. Unlike an infinite number, it is nothing when the steps are. */
const TO_THE_END = Number.MAX_VALUE;

const stepsBy: Record<string, number | undefined> = {
  increment: 1,
  ArrowRight: 1,
  ArrowUp: 1,
  End: TO_THE_END,
  decrement: -1,
  ArrowLeft: -1,
  ArrowDown: -1,
  Home: -TO_THE_END,
};

/** Lets a screen reader and a keyboard read and move a slider's thumb. */
export function thumbAccess({
  value,
  minimum,
  maximum,
  label,
  text = String(value),
  isDisabled,
  onStep,
}: ThumbAccessOptions): ViewProps {
  const step = (command: string) => {
    const steps = isDisabled ? undefined : stepsBy[command];
    if (steps) onStep(steps);
    return steps !== undefined;
  };
  const keyboard = {
    onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
      // Else the page would scroll too.
      if (step(event.nativeEvent.key)) event.preventDefault();
    },
  };
  return {
    ...keyboard,
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    accessibilityState: { disabled: isDisabled },
    // Phones take whole numbers only, but read the text.
    accessibilityValue: {
      min: Math.round(minimum),
      max: Math.round(maximum),
      now: Math.round(value),
      text,
    },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
      step(nativeEvent.actionName);
    },
    tabIndex: isDisabled ? -1 : 0,
  };
}
