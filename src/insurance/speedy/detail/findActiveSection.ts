import type { NativeScrollEvent } from 'react-native';

/** The section at the top of what is scrolled, or the last one at its end; -1 above all of them. */
export function findActiveSection(
  offsets: readonly (number | undefined)[],
  { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent,
): number {
  const { y } = contentOffset;
  if (y + layoutMeasurement.height >= contentSize.height - 1) return offsets.length - 1;
  return offsets.findIndex((offset, index) => {
    const next = offsets[index + 1];
    return offset !== undefined && offset <= y && (!next || y < next);
  });
}
