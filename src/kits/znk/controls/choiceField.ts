import type { ZNKInputFieldProps } from './ZNKInputField';

/** A field that stands for a choice. Its owner shows the picker and knows the choice. */
export interface ChoiceFieldProps
  extends Omit<ZNKInputFieldProps, 'onPress' | 'error' | 'size' | 'ref'> {
  onPress?: () => void;
  /** Whether the owner's picker is open. */
  isVisible?: boolean;
  error?: string;
  size?: 'small' | 'medium';
}

/** What a screen reader meets: one button that says what the field shows. */
export function choiceFieldAccess({
  accessibilityLabel,
  label,
  value,
  helper,
  error,
  disabled,
  isVisible = false,
}: ChoiceFieldProps) {
  const texts = [accessibilityLabel ?? label, value, error || helper];
  return {
    accessibilityRole: 'button',
    accessibilityLabel: texts.filter(Boolean).join(', ') || undefined,
    accessibilityState: { expanded: isVisible, disabled },
  } as const;
}
