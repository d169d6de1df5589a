import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { AnimatedSnackbar } from './AnimatedSnackbar';

const { timing } = Animated;

beforeEach(() => {
  jest.useFakeTimers();
  // Moved by the script instead of the phone, so that the test can see where the bar is.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const bar = () => screen.getByTestId('animated-snackbar');

/** How far the bar is moved from its edge. */
function offset(): number {
  const { transform } = StyleSheet.flatten(bar().props.style);
  return Math.round(transform[0].translateY);
}

const layOut = (height: number) =>
  fireEvent(bar(), 'layout', { nativeEvent: { layout: { height } } });

test.each([
  ['bottom', 60, 0],
  ['top', -60, 24],
])(
  'at the %s it slides in, stays, slides out and then calls its action',
  (position, hidden, inPlace) => {
    const close = jest.fn();
    render(<AnimatedSnackbar position={position} topMargin={24} actionButtonOnPress={close} />);
    expect(Math.abs(offset())).toBe(9999);
    layOut(60);
    expect(offset()).toBe(hidden);
    pass(300);
    expect(offset()).toBe(inPlace);

    pass(4600);
    expect(offset()).toBe(inPlace);
    pass(310);
    layOut(80);
    expect(Math.abs(offset())).toBe(80);
    expect(close).not.toHaveBeenCalled();
    pass(100);
    expect(close).toHaveBeenCalledTimes(1);
  },
);

test('a press calls the action at once, and a bar that has gone never does', () => {
  const close = jest.fn();
  const { unmount } = render(<AnimatedSnackbar duration={1000} actionButtonOnPress={close} />);
  pass(1100);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(close).toHaveBeenCalledTimes(1);
  unmount();
  pass(10000);
  expect(close).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});
