import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { ZNKTimePicker, type ZNKTimePickerProps } from './ZNKTimePicker';

const now = new Date(2024, 2, 5, 17, 30, 12);
const at = (hour: number, minute: number) => new Date(2020, 0, 1, hour, minute);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const picker = (props: ZNKTimePickerProps) => <ZNKTimePicker label="From" {...props} />;
const open = () => fireEvent.press(screen.getByLabelText(/^From,/));
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  act(() => jest.advanceTimersByTime(1000));
  // The window has gone, and now leaves the phone.
  act(() => jest.advanceTimersByTime(100));
};
const chosen = () =>
  ['Hour', 'Minute'].map((name) => screen.getByLabelText(name).props.accessibilityValue.text);
const turn = (wheel: number, row: number) =>
  fireEvent.scroll(screen.UNSAFE_getAllByType(FlatList)[wheel], {
    nativeEvent: { contentOffset: { x: 0, y: row * 40 } },
  });

test('Done reports the chosen time of today, and Cancel leaves it on the wheels', () => {
  const onSelect = jest.fn();
  const props = { hourLabel: 'Hour', minuteLabel: 'Minute', onSelect };
  const { rerender } = render(picker(props));
  expect(screen.getByDisplayValue('5:30 PM')).toBeOnTheScreen();

  open();
  expect(chosen()).toEqual(['17', '30']);
  turn(0, 18);
  turn(1, 5);
  press('Cancel');
  expect(onSelect).not.toHaveBeenCalled();
  open();
  expect(chosen()).toEqual(['18', '05']);
  press('Done');
  expect(onSelect).toHaveBeenLastCalledWith(new Date(2024, 2, 5, 18, 5, 13, 100));

  rerender(picker({ ...props, time: at(9, 5) }));
  open();
  expect(chosen()).toEqual(['09', '05']);
  turn(0, 10);
  // The same time, made anew.
  rerender(picker({ ...props, time: at(9, 5) }));
  expect(chosen()).toEqual(['10', '05']);
});

test('a disabled field opens nothing', () => {
  render(picker({ time: at(9, 5), disabled: true }));
  open();
  expect(screen.queryByText('Select time')).toBeNull();
});
