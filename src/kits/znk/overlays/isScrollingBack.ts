import type { GestureResponderEvent } from 'react-native';

/**
 * Whether a finger that moves down scrolls something under it. A phone's lists take such a finger by themselves.
 */
export const isScrollingBack = (_event: GestureResponderEvent) => false;
