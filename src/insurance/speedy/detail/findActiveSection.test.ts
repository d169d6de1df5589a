import type { NativeScrollEvent } from 'react-native';
import { findActiveSection } from './findActiveSection';

const at = (y: number) =>
  ({
    contentOffset: { x: 0, y },
    contentSize: { width: 300, height: 1000 },
    layoutMeasurement: { width: 300, height: 400 },
  }) as NativeScrollEvent;

test.each([
  ['above all', [0, 200, 500, 700], -10, -1],
  ['in the second', [0, 200, 500, 700], 200, 1],
  ['at the end, though the last begins further down', [0, 200, 500, 700], 599, 3],
  ['before the next is known', [0, undefined, undefined, undefined], 300, 0],
])('%s', (_where, offsets, y, section) => {
  expect(findActiveSection(offsets, at(y))).toBe(section);
});
