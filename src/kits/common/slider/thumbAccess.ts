import type { AccessibilityActionEvent, ViewProps } from 'react-native';

interface ThumbAccessOptions {
  value: number;
  minimum: number;
  maximum: number;
  label?: string;
  /** What is read in place of the bare number. */
  text?: string;
  isDisabled: boolean;
  /** Called with 1 or -1 when the value shall go a step up or down. */
  onStep: (direction: number) => void;
}

const directions: Record<string, number | undefined> = {
  increment: 1,
  ArrowRight: 1,
  ArrowUp: 1,
  decrement: -1,
  ArrowLeft: -1,
  ArrowDown: -1,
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
    const direction = isDisabled ? undefined : directions[command];
    if (direction) onStep(direction);
    return direction !== undefined;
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
