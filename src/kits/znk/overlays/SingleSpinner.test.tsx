import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, StyleSheet } from 'react-native';
import { ThemeProvider } from '../theme/ThemeContext';
import { ThemeDark } from '../theme/themeColorSets';
import { SingleSpinner } from './SingleSpinner';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const hours = Array.from({ length: 24 }, (_, value) => ({ value, label: `${value} h` }));

const selectedRow = () =>
  screen
    .getAllByText(/ h$/)
    .filter((row) => StyleSheet.flatten(row.props.style).opacity === 1)
    .map((row) => row.props.children);

test.each`
  offset   | hour
  ${299}   | ${7}
  ${300}   | ${8}
  ${-60}   | ${0}
  ${10000} | ${23}
`('turned to $offset points, the wheel chooses $hour', ({ offset, hour }) => {
  const onChange = jest.fn();
  render(<SingleSpinner options={hours} value={7} onChange={onChange} />);
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
    nativeEvent: { contentOffset: { x: 0, y: offset } },
  });
  expect(onChange).toHaveBeenLastCalledWith(hour);
  expect(selectedRow()).toEqual([`${hour} h`]);
});

test('the wheel jumps to its value when it was laid out, unless it is gone by then', () => {
  const jump = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const { unmount } = render(<SingleSpinner options={hours} value={7} />);
  expect(selectedRow()).toEqual(['7 h']);
  act(() => jest.advanceTimersByTime(99));
  expect(jump).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(jump).toHaveBeenCalledWith({ offset: 280, animated: false });
  unmount();

  render(<SingleSpinner options={hours} value={7} />).unmount();
  act(() => jest.advanceTimersByTime(1000));
  expect(jump).toHaveBeenCalledTimes(1);
});

test('a wheel whose rows get another height keeps what was chosen', () => {
  const jump = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const { rerender } = render(<SingleSpinner options={hours} value={7} rowHeight={40} />);
  act(() => jest.runAllTimers());
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
    nativeEvent: { contentOffset: { x: 0, y: 400 } },
  });
  rerender(<SingleSpinner options={hours} value={7} rowHeight={20} />);
  act(() => jest.runAllTimers());
  expect(jump).toHaveBeenLastCalledWith({ offset: 200, animated: false });
});

test('on its light ground the texts are dark in the dark theme too', () => {
  render(<SingleSpinner options={hours} />, {
    wrapper: ({ children }) => <ThemeProvider value={ThemeDark}>{children}</ThemeProvider>,
  });
  expect(screen.getByText('1 h')).toHaveStyle({ color: '#687176' });
});

test('a screen reader turns it by a row, also while it still turns', () => {
  const jump = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  render(<SingleSpinner options={hours} value={23} accessibilityLabel="Hour" />);
  const wheel = screen.getByLabelText('Hour');
  expect(wheel).toHaveAccessibilityValue({ text: '23 h', min: 0, max: 23, now: 23 });
  for (const actionName of ['decrement', 'decrement', 'increment']) {
    fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
  }
  expect(jump.mock.calls).toEqual([[{ offset: 880 }], [{ offset: 840 }], [{ offset: 880 }]]);
});
