import { moveByScript } from '@host/testing/moveByScript';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KZSkeletonLoader } from './KZSkeletonLoader';

const bandShift = () =>
  StyleSheet.flatten(screen.getByTestId('line-AnimatedLinearGradient').props.style).transform[0]
    .translateX;

moveByScript();

test('the light sweeps over the measured width once a second', () => {
  const { rerender } = render(<KZSkeletonLoader width={200} testID="line" />);
  expect(bandShift()).toBe(-200);

  rerender(<KZSkeletonLoader testID="line" />);
  fireEvent(screen.getByTestId('line-AnimatedLinearGradient'), 'layout', {
    nativeEvent: { layout: { width: 300 } },
  });
  for (let sweep = 0; sweep < 2; sweep++) {
    act(() => jest.advanceTimersByTime(940));
    expect(bandShift()).toBeGreaterThan(200);
    act(() => jest.advanceTimersByTime(80));
    expect(bandShift()).toBeLessThan(-200);
  }
  screen.unmount();
  jest.advanceTimersByTime(50);
  expect(jest.getTimerCount()).toBe(0);
});
