import type { Animated } from 'react-native';
import { clamp } from '@/kits/common/clamp';
import type { SliderValue } from '@/kits/common/slider/prepareValuesFromProps';

/** A thumb is as wide as it is high. */
export const THUMB_SIZE = 24;

const travelOn = (trackWidth: number) => Math.max(trackWidth - THUMB_SIZE, 0);

/** The part that is taken of a whole; nothing of nothing. */
const shareOf = (part: number, whole: number) => (whole > 0 ? part / whole : 0);

const replaceAt = (list: readonly number[], index: number, entry: number) =>
  list.map((old, place) => (place === index ? entry : old));

export const entryOf = (value: SliderValue, index: number) =>
  typeof value === 'number' ? value : value[index];

export const calculateValue = (
  position: number,
  minimum: number,
  maximum: number,
  trackWidth: number,
) => minimum + shareOf(position, travelOn(trackWidth)) * (maximum - minimum);

export const calculatePosition = (
  value: number,
  minimum: number,
  maximum: number,
  trackWidth: number,
) => shareOf(value - minimum, maximum - minimum) * travelOn(trackWidth);

/** The closest value on the grid of steps, or the end of the scale, which need not be on it. */
export function snapToStep(value: number, minimum: number, maximum: number, step: number) {
  if (value >= maximum || !(step > 0)) return clamp(value, minimum, maximum);
  return clamp(Math.round((value - minimum) / step) * step + minimum, minimum, maximum);
}

/** The value with one thumb's part of it replaced; nothing when the thumbs would cross. */
export function replaceEntry(value: SliderValue, index: number, entry: number) {
  if (typeof value === 'number') return entry;
  const pair = replaceAt(value, index, entry);
  return pair[0] > pair[1] ? undefined : pair;
}

/** The value after a thumb was dragged by `dx` from its stored position. */
export function calculateValueOnMove(
  { dx }: { dx: number },
  index: number,
  positions: readonly number[],
  trackWidth: number,
  minimum: number,
  maximum: number,
  step: number,
  lastValue: SliderValue,
): SliderValue | undefined {
  const position = clamp(positions[index] + dx, 0, travelOn(trackWidth));
  const value = calculateValue(position, minimum, maximum, trackWidth);
  return replaceEntry(lastValue, index, snapToStep(value, minimum, maximum, step));
}

/** The positions to store when a thumb is let go. */
export function calculatePositionOnRelease(
  offsets: readonly Animated.Value[],
  positions: readonly number[],
  index: number,
  trackWidth: number,
  lastValue: SliderValue,
  maximum: number,
  minimum: number,
): number[] {
  let position = positions[index];
  if (typeof lastValue === 'number') {
    offsets[index].stopAnimation((shown) => {
      position = clamp(shown, 0, travelOn(trackWidth));
    });
  } else {
    position = calculatePosition(lastValue[index], minimum, maximum, trackWidth);
  }
  return replaceAt(positions, index, position);
}
