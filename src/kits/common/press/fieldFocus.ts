import type { TextInputProps, ViewProps } from 'react-native';

/** Of the box around a text input: a press on its label or icon leaves the focus where it is. */
export const keepFocus: ViewProps = {};

/** Of a text input that is disabled, which then takes no focus. */
export const withoutFocus: TextInputProps = {};

/** Of the look of a field inside the button that stands for it, whose name says all that the field shows. */
export const readByButton: ViewProps = {};
