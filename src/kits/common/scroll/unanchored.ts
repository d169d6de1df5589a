import type { ViewStyle } from 'react-native';

/** For what moves by itself: a browser would scroll along with it. */
export const unanchored = { overflowAnchor: 'none' } as ViewStyle;
