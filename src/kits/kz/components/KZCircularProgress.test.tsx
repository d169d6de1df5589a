/*
 * Follows the ring through its phases on a fake clock: spinning, returning to zero, and showing
 * progress. The helper `ring` turns the drawn gap back into the covered share.
 */
import { drawnStyles } from '@host/testing/drawnStyles';
import { act, render, screen } from '@testing-library/react-native';
import { KZCircularProgress } from './KZCircularProgress';

const CIRCUMFERENCE = 16 * Math.PI;

/** The covered part of the ring, and how far it is turned. */
function ring() {
  // Only the drawn arc has a number as its `gap`; the animated wrapper around it holds an
  // interpolation.
  const [arc] = screen.root.findAll(({ props }) => typeof props.gap === 'number');
  const [turned] = drawnStyles().filter(({ transform }) => transform);
  return {
    covered: Number((1 - arc.props.gap / CIRCUMFERENCE).toFixed(2)),
    turn: turned.transform,
  };
}
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the ring spins until there is progress, and then shows it', () => {
  const { rerender } = render(<KZCircularProgress showProgressNumber />);
  pass(1500);
  const spinning = ring();
  // After 1500 of 2000 ms the arc has gone three quarters of the way from -1 to 1, which is 0.5.
  // Another 2000 ms is one full round and ends at the same place.
  expect(spinning.covered).toBeCloseTo(0.5, 1);
  pass(2000);
  expect(ring().covered).toBeCloseTo(spinning.covered, 1);
  expect(screen.queryByText('0%')).toBeNull();

  rerender(<KZCircularProgress showProgressNumber currentProgress={10} />);
  pass(100);
  expect(screen.queryByText('10%')).toBeNull();
  // Two steps, because the first ends the return to zero and only the render after it starts the
  // move to 10%.
  pass(150);
  pass(150);
  expect(ring()).toEqual({ covered: 0.1, turn: [{ rotate: '0deg' }] });
  expect(screen.getByText('10%')).toBeTruthy();

  rerender(<KZCircularProgress showProgressNumber currentProgress={0} />);
  pass(500);
  // Progress that falls back to 0 empties the ring but does not make it spin again.
  expect(ring()).toEqual({ covered: 0, turn: [{ rotate: '0deg' }] });
  screen.unmount();
  pass(50);
  expect(jest.getTimerCount()).toBe(0);
});

test('the ring follows progress that comes without a pause', () => {
  const { rerender } = render(<KZCircularProgress />);
  for (let percentage = 1; percentage <= 50; percentage++) {
    rerender(<KZCircularProgress currentProgress={percentage} />);
    pass(20);
  }
  // After 50 updates, 20 ms apart, the target is 0.5. The arc may lag a little, though each update
  // interrupts the move before it.
  expect(ring().covered).toBeGreaterThan(0.4);
});

test('a determinate ring shows its progress from the start', () => {
  render(<KZCircularProgress determinate currentProgress={33.6} showProgressNumber />);
  expect(ring()).toEqual({ covered: 0.34, turn: [{ rotate: '0deg' }] });
  expect(screen.getByText('34%')).toBeTruthy();
});
