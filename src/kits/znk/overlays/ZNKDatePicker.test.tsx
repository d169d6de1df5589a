import { setPlatform } from '@host/testing/host';
import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { ZNKDatePicker, type ZNKDatePickerProps } from './ZNKDatePicker';

const now = new Date(2024, 2, 5, 17, 30);
const day = (number: number) => new Date(2024, 2, number);
const noonOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), 12);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const picker = (props: ZNKDatePickerProps) => <ZNKDatePicker label="Date" {...props} />;
const open = () => fireEvent.press(screen.getByRole('button', { name: /^Date/ }));
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  act(() => jest.advanceTimersByTime(1000));
  // The window has gone, and now leaves the phone.
  act(() => jest.advanceTimersByTime(100));
};
const wheels = () => screen.UNSAFE_getByType(NativePicker).props;
const turnTo = (date: Date) => act(() => wheels().onValueChange({}, date));

test.each`
  props                                  | shown
  ${{}}                                  | ${''}
  ${{ date: now }}                       | ${'5 March 2024'}
  ${{ date: now, mode: 'time' }}         | ${'5:30 PM'}
  ${{ date: now, formatString: 'd/MM' }} | ${'5/03'}
  ${{ date: new Date(Number.NaN) }}      | ${''}
`('the field shows "$shown" with $props', ({ props, shown }) => {
  render(picker(props));
  expect(screen.getByDisplayValue(shown)).toBeOnTheScreen();
});

test.each`
  props                                | start
  ${{}}                                | ${now}
  ${{ minDate: day(9) }}               | ${day(9)}
  ${{ maxDate: day(2) }}               | ${day(2)}
  ${{ minDate: day(9), date: day(7) }} | ${day(9)}
`('an iPhone starts within the range of $props', ({ props, start }) => {
  const onSelect = jest.fn();
  render(picker({ ...props, onSelect }));
  open();
  expect(wheels()).toMatchObject({ value: noonOf(start), display: 'spinner' });
  press('Done');
  expect(onSelect).toHaveBeenCalledWith(start);
});

test('an iPhone reports nothing but what is done, and always starts from the date of its owner', () => {
  const onSelect = jest.fn();
  const { rerender } = render(picker({ date: day(1), onSelect }));
  open();
  turnTo(day(12));
  press('Cancel');
  expect(onSelect).not.toHaveBeenCalled();
  open();
  expect(wheels().value).toEqual(noonOf(day(1)));
  turnTo(day(12));
  press('Done');
  expect(onSelect.mock.calls).toEqual([[day(12)]]);

  rerender(picker({ date: day(20), onSelect }));
  open();
  press('Done');
  expect(onSelect).toHaveBeenLastCalledWith(day(20));
});

test.each([
  ['Done', [[day(1)], [day(12)]]],
  ['Cancel', []],
])('an iPhone’s wheel that comes to rest just after "%s"', (action, reported) => {
  const onSelect = jest.fn();
  render(picker({ date: day(1), onSelect }));
  open();
  fireEvent.press(screen.getByText(action));
  turnTo(day(12));
  expect(onSelect.mock.calls).toEqual(reported);
});

test('a phone whose clock is half an hour behind our engine shows and picks the same days', () => {
  const onSelect = jest.fn();
  const halfAnHour = 30 * 60_000;
  render(picker({ date: day(5), onSelect }));
  open();
  const onPhone = new Date(wheels().value.getTime() - halfAnHour);
  expect(onPhone.getDate()).toBe(5);
  onPhone.setDate(8);
  turnTo(new Date(onPhone.getTime() + halfAnHour));
  press('Done');
  expect(onSelect).toHaveBeenCalledWith(day(8));
});

test('Android opens its dialog, from now on when there is no date', () => {
  setPlatform('android');
  const openDialog = jest.spyOn(DateTimePickerAndroid, 'open').mockImplementation();
  const onSelect = jest.fn();
  render(picker({ minDate: day(9), androidMode: 'calendar', onSelect }));
  open();
  expect(openDialog).toHaveBeenCalledWith(
    expect.objectContaining({
      value: noonOf(now),
      minimumDate: noonOf(day(9)),
      display: 'calendar',
      mode: 'date',
    }),
  );
  openDialog.mock.lastCall?.[0].onValueChange?.(
    { nativeEvent: { timestamp: 0, utcOffset: 0 } },
    noonOf(day(10)),
  );
  expect(onSelect).toHaveBeenCalledWith(new Date(2024, 2, 10, 17, 30));
  expect(screen.UNSAFE_queryByType(NativePicker)).toBeNull();
});

test('a browser only warns, and a disabled field does nothing at all', () => {
  setPlatform('web');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const hideKeyboard = jest.spyOn(Keyboard, 'dismiss');
  const { rerender } = render(picker({ disabled: true }));
  open();
  expect(hideKeyboard).not.toHaveBeenCalled();
  rerender(picker({}));
  open();
  expect(hideKeyboard).toHaveBeenCalledTimes(1);
  expect(warn.mock.calls).toEqual([['Date picker for current Platform is not supported yet']]);
});
