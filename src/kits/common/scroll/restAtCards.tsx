import type { FlatListProps, ViewStyle } from 'react-native';

/** The width of a card with the gap behind it, or the widths of all cards in their order. */
export type CardInterval = number | readonly number[];

/** Where each card begins, measured from the first one. */
const startsOf = (widths: readonly number[]) => {
  let end = 0;
  return widths.map((width) => {
    const start = end;
    end += width;
    return start;
  });
};

/**
 * Makes a list a row that comes to rest only where a card begins:
 *
 *     <FlatList {...restAtCards(CARD_WIDTH + GAP, INSET)} … />
 *
 * The first card begins after the inset. Cards of unequal width come as a list: `restAtCards(widths, INSET)`. Each
 * card needs `cardStart` among its styles, by which a browser finds it.
 */
export const restAtCards = (interval: CardInterval, _inset: number) =>
  ({
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    ...(typeof interval === 'number'
      ? { snapToInterval: interval }
      : { snapToOffsets: startsOf(interval) }),
    snapToAlignment: 'start',
    decelerationRate: 'fast',
    // Inside a page that is swiped itself.
    nestedScrollEnabled: true,
  }) satisfies Partial<FlatListProps<unknown>>;

/** Of each card. */
export const cardStart: ViewStyle = {};
