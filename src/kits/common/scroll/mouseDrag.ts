import type { ScrollViewProps } from 'react-native';

/**
 * Lets a mouse drag what a finger scrolls sideways: `<ScrollView horizontal {...mouseDrag}>`. Only browsers need it;
 * a strip that takes `restAtCards` has it.
 */
export const mouseDrag: Partial<ScrollViewProps> = {};
