import type { Month } from './monthDays';

export interface MonthLayoutOptions {
  months: Month[];
  horizontal: boolean;
  /** The width of a month. */
  width: number;
  /** What a month one under another is expected to take. */
  heightOf: (month: Month, width: number) => number;
}

/**
 * Where each month of a list begins and how long it is, known before it is drawn. One under another, what was
 * measured takes the place of what was expected.
 */
export function createMonthLayout({ months, horizontal, width, heightOf }: MonthLayoutOptions) {
  const lengths: number[] = [];
  /** Where the months begin, as far as this was asked for; the last entry is the next month's. */
  const offsets = [0];

  function lengthOf(index: number): number {
    if (horizontal) return width;
    lengths[index] ??= heightOf(months[index], width);
    return lengths[index];
  }

  function offsetOf(index: number): number {
    if (horizontal) return width * index;
    while (offsets.length <= index) {
      const last = offsets.length - 1;
      offsets.push(offsets[last] + lengthOf(last));
    }
    return offsets[index];
  }

  return {
    lengthOf,
    offsetOf,
    tallest: () => Math.max(...months.map((month) => heightOf(month, width))),
    measure(index: number, height: number) {
      // Some platforms round what they measure, which would add up over the months.
      if (horizontal || !height || Math.abs(height - lengthOf(index)) < 1) return;
      lengths[index] = height;
      offsets.length = Math.min(offsets.length, index + 1);
    },
    /** The months that a view of this size shows when the list stands at one of them, or as close as it gets. */
    shownFrom(index: number, viewLength: number) {
      const end = offsetOf(months.length);
      const start = Math.max(Math.min(offsetOf(index), end - viewLength), 0);
      let first = index;
      while (first > 0 && offsetOf(first) > start) first--;
      let last = index;
      while (last < months.length - 1 && offsetOf(last + 1) < start + viewLength) last++;
      return { first, count: last - first + 1 };
    },
  };
}
