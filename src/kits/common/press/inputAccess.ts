import type { TextInputProps } from 'react-native';

interface InputState {
  /** What stands below the input. */
  message?: string;
  isWrong: boolean;
  isRequired?: boolean;
}

/** What a screen reader tells of a text input beside its name. Phones know the message alone. */
export const inputAccess = ({ message, isWrong, isRequired = false }: InputState) =>
  ({
    accessibilityHint: message || undefined,
    'aria-invalid': isWrong,
    'aria-required': isRequired,
  }) as TextInputProps;
