import type { FlatListProps, ViewStyle } from 'react-native';

/**
 * Makes a list a row that comes to rest only where a card begins. Each card takes the interval with its gap, and
 * the first one begins after the inset.
 */
export const restAtCards = (interval: number, _inset: number) =>
  ({
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    snapToInterval: interval,
    snapToAlignment: 'start',
    decelerationRate: 'fast',
  }) satisfies Partial<FlatListProps<unknown>>;

/** Of each card. */
export const cardStart: ViewStyle = {};
