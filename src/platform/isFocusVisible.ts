/**
 * Whether what has just got the focus is to show it, as it is for whoever moves through the page with the keys of a
 * browser. There a press with the mouse brings the focus too.
 */
export const isFocusVisible = () =>
  typeof document === 'undefined' || document.activeElement?.matches(':focus-visible') === true;
