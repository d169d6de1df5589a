/*
 * Checks with fake timers that useLateParts tells nothing before 3000 ms, and then holds on to
 * what it told.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLateParts } from './useLateParts';

test('what hasn’t come after three seconds is late, and keeps its room when it comes', () => {
  jest.useFakeTimers();
  const all = { bookings: true, articles: true, products: true };
  const { result, rerender } = renderHook(useLateParts, { initialProps: all });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  pass(2000);
  const slow = { ...all, products: false };
  rerender(slow);
  pass(999);
  expect(result.current).toBeUndefined();
  pass(1);
  // The products came after 2000 ms, so they aren't late: what counts is the loading state when
  // the timer ends.
  expect(result.current).toEqual(slow);
  rerender({ bookings: false, articles: false, products: false });
  expect(result.current).toEqual(slow);
  jest.useRealTimers();
});
