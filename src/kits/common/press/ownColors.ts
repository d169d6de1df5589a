import type { ViewStyle } from 'react-native';

/**
 * For what tells its state by colour alone. With high contrast switched on, a browser would draw it in the same
 * colours whether it is chosen or not.
 */
export const ownColors = { forcedColorAdjust: 'none' } as ViewStyle;
