/** A browser leaves animations to the script, and would show but one cycle of a native loop. */
export const hasNativeDriver = () => typeof document === 'undefined';
