import type { ScrollViewProps } from 'react-native';

/**
 * Lets a mouse drag what a finger scrolls sideways: `<ScrollView horizontal {...mouseDrag}>`. Only browsers need it;
 * a strip that takes `restAtCards` has it.
 */
export const mouseDrag: Partial<ScrollViewProps> = {};

/** For whoever lets a mouse drag something else: the end of a drag is no press on what lies below. */
export const ignoreClick = () => {};
