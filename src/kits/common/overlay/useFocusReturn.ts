/** On a phone the system keeps the focus. */
export function useFocusReturn() {}
