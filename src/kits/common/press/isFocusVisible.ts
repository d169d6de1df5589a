import { hasNativeDriver } from '../motion/hasNativeDriver';

/** Whether what has just got the focus is to show it. In a browser a press with the mouse brings it too. */
export const isFocusVisible = () =>
  hasNativeDriver() || document?.activeElement?.matches(':focus-visible') === true;
