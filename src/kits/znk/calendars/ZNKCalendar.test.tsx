import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { ZNKCalendar } from './ZNKCalendar';

const reports = { onDayPress: jest.fn(), onRangeSelected: jest.fn(), onClose: jest.fn() };

const day = (number: number) => screen.getByRole('button', { name: `${number} August 2024` });
const press = (...numbers: number[]) => {
  for (const number of numbers) fireEvent.press(day(number));
};
const textOf = (number: number | null) => number && `2024-08-${`${number}`.padStart(2, '0')}`;
const range = ([first, last]: [number, number | null]) => ({
  startingDay: textOf(first),
  endingDay: textOf(last),
});

/** Only the one month of August 2024 is drawn at first. */
const calendar = (props: object = {}) => (
  <ZNKCalendar horizontal current="2024-08-15" {...reports} {...props} />
);

test.each`
  presses             | periods                           | atLast
  ${[10, 10]}         | ${[]}                             | ${[10, null]}
  ${[10, 8, 12]}      | ${[[8, 12]]}                      | ${[8, 12]}
  ${[10, 12, 8]}      | ${[[10, 12], [8, 12]]}            | ${[8, 12]}
  ${[10, 20, 15, 22]} | ${[[10, 20], [10, 15], [10, 22]]} | ${[10, 22]}
  ${[10, 20, 20]}     | ${[[10, 20]]}                     | ${[20, null]}
  ${[10, 20, 10, 12]} | ${[[10, 20], [10, 12]]}           | ${[10, 12]}
`('presses on $presses give the periods $periods', ({ presses, periods, atLast }) => {
  const { unmount } = render(calendar());
  press(...presses);
  unmount();
  expect(reports.onDayPress.mock.calls).toEqual(presses.map((number: number) => [textOf(number)]));
  expect(reports.onRangeSelected.mock.calls).toEqual(
    periods.map((period: [number, number]) => [range(period)]),
  );
  expect(reports.onClose.mock.calls).toEqual([[range(atLast)]]);
});

test('a single day moves with each press, and never to a disabled one', () => {
  const { unmount } = render(
    calendar({
      variant: ZNKCalendar.VARIANTS.SINGLE_SELECT,
      minDate: new Date(2024, 7, 5, 18),
      maxDate: '2024-08-25',
      markedDates: { '2024-08-16': { disabled: true } },
    }),
  );
  press(4, 5, 25, 16, 26);
  expect(day(25)).toBeSelected();
  expect(day(5)).not.toBeSelected();
  unmount();
  expect(reports.onClose).toHaveBeenCalledWith(range([25, null]));
  expect(reports.onRangeSelected).not.toHaveBeenCalled();
});

/** As a field opens it: a press closes it at once. */
function ClosingCalendar() {
  const [isOpen, setIsOpen] = useState(true);
  return isOpen && calendar({ minDate: new Date(Number.NaN), onDayPress: () => setIsOpen(false) });
}

test('a calendar that closes on a press reports the day that was pressed', () => {
  render(<ClosingCalendar />);
  press(10);
  expect(reports.onClose.mock.calls).toEqual([[range([10, null])]]);
});

test('Sundays and holidays stand out, and a month lists its holidays', () => {
  const holidays = { 2024: { 8: { 17: ['Hari Kemerdekaan'], 20: ['A', 'B'] }, 9: { 1: ['C'] } } };
  render(calendar({ holidayObj: holidays, maxDate: '2024-08-20' }));
  const inks = [16, 17, 18, 25].map((number) => within(day(number)).getByText(`${number}`));
  expect(inks[0]).toHaveStyle({ color: '#03121A' });
  expect(inks[1]).toHaveStyle({ color: '#E7090E' });
  expect(inks[2]).toHaveStyle({ color: '#E7090E' });
  expect(inks[3]).toHaveStyle({ color: '#CDD0D1' });
  expect(screen.getByText('A, B')).toBeTruthy();
});

test.each`
  locale  | title             | day                 | sunday
  ${'ms'} | ${'Ogos 2024'}    | ${'5 Ogos 2024'}    | ${'Aha'}
  ${'my'} | ${'Ogos 2024'}    | ${'5 Ogos 2024'}    | ${'Aha'}
  ${'vi'} | ${'Tháng 8 2024'} | ${'5 Tháng 8 2024'} | ${'CN'}
  ${'zh'} | ${'2024年8月'}    | ${'2024年8月5日'}   | ${'日'}
  ${'ko'} | ${'2024년 8월'}   | ${'2024년 8월 5일'} | ${'일'}
  ${'fr'} | ${'August 2024'}  | ${'5 August 2024'}  | ${'Sun'}
`('in $locale the month is $title, with the day $day', ({ locale, title, day, sunday }) => {
  render(calendar({ locale }));
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByRole('button', { name: day })).toBeTruthy();
  expect(screen.getByText(sunday)).toBeTruthy();
});
