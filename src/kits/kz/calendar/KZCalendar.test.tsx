/*
 * Renders the calendar from 15 January to 10 March 2025 and checks the width of a month, the band
 * of a range, the limits of picking, and what the contexts say of single days and legends.
 * `calendar` holds the common props, which a test can override. `month` and `day` find cells by
 * position, so index 0 is January.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import {
  type DateConfig,
  DateConfigProvider,
  HolidayConfigProvider,
  LegendConfigProvider,
  TodayProvider,
} from './calendarContexts';
import { KZCalendar } from './KZCalendar';

/**
 * Shared by the whole file; only one test presses days, so the calls that it compares are its own.
 */
const onChange = jest.fn();

const calendar = (props: object = {}) => (
  <KZCalendar
    minDate={new Date(2025, 0, 15, 15)}
    maxDate={new Date(2025, 2, 10)}
    onChange={onChange}
    {...props}
  />
);

const month = (index: number) => screen.getAllByTestId('monthCell')[index];
/**
 * The word boundaries keep 1 from finding 15, and the look-ahead passes over a number that stands
 * directly before the year.
 */
const day = (number: number, index = 0) =>
  within(month(index)).getByRole('button', { name: new RegExp(`\\b${number}\\b(?! 2025)`) });

// The window or 560, whichever is less, is the upper limit, and 320 the lower one. The lower one
// wins when they clash, so a window of 300 still gives 320.
test.each`
  windowWidth | width        | monthWidth
  ${400}      | ${undefined} | ${400}
  ${800}      | ${undefined} | ${560}
  ${800}      | ${300}       | ${320}
  ${800}      | ${600}       | ${560}
  ${400}      | ${480}       | ${400}
  ${300}      | ${undefined} | ${320}
`('a width of $width in a window of $windowWidth gives $monthWidth', (sizes) => {
  const window = Dimensions.get('window');
  Dimensions.set({ window: { ...window, width: sizes.windowWidth } });
  const { unmount } = render(calendar({ width: sizes.width }));
  expect(month(0)).toHaveStyle({ width: sizes.monthWidth });
  unmount();
  Dimensions.set({ window });
});

// Weeks begin on Monday, and empty places count as well. In the first row January has the 30th,
// the 31st and two empty places, which makes 4; February has 28 days and 7 empty places, which
// makes 35; March has 5 empty places and two days, which makes 7. A range of one day, or one
// without an end, has no band.
test.each`
  start                    | end                     | places
  ${new Date(2025, 0, 30)} | ${new Date(2025, 2, 2)} | ${[4, 35, 7]}
  ${new Date(2025, 1, 3)}  | ${new Date(2025, 1, 9)} | ${[0, 7, 0]}
  ${new Date(2025, 1, 3)}  | ${new Date(2025, 1, 3)} | ${[0, 0, 0]}
  ${new Date(2025, 1, 3)}  | ${undefined}            | ${[0, 0, 0]}
`('the band from $start to $end runs through $places places', ({ start, end, places }) => {
  render(
    calendar({
      date: [start, end],
      variant: 'vertical',
      colorConfig: { selectedMidBackgroundColor: 'teal' },
    }),
  );
  // Only host elements have a string as their type. Counting components too would count a band
  // again for each one that hands its style on.
  const countBands = (index: number) =>
    month(index).findAll(
      ({ type, props }) =>
        typeof type === 'string' && StyleSheet.flatten(props.style)?.backgroundColor === 'teal',
    ).length;
  expect([0, 1, 2].map(countBands)).toEqual(places);
});

test('only the days from the first to the last can be picked, whatever their hour', () => {
  render(calendar({ variant: 'vertical' }));
  // The days in the grid begin at midnight, so 15 January lies before the 15:00 of `minDate` and
  // must still be accepted. 14 January and 11 March are just outside and give no call.
  const picked = [day(14), day(15), day(10, 2), day(11, 2)];
  for (const cell of picked) fireEvent.press(cell);
  expect(onChange.mock.calls).toEqual([[new Date(2025, 0, 15)], [new Date(2025, 2, 10)]]);
});

test('what the screen says of single days is drawn when it arrives', () => {
  const shown = (days: DateConfig) => (
    <TodayProvider value={new Date(2025, 0, 17, 9)}>
      <HolidayConfigProvider value={{ 2025: { 1: { 29: ['Lunar New Year', 'Day off'], 27: [] } } }}>
        <DateConfigProvider value={days}>
          {calendar({ date: new Date(2025, 0, 20) })}
        </DateConfigProvider>
      </HolidayConfigProvider>
    </TodayProvider>
  );
  render(shown({ 2025: { 1: { 16: { bottom: { loading: true, item: '90K' } } } } }));
  expect(day(16).findAllByProps({ accessibilityRole: 'progressbar' })).not.toHaveLength(0);
  expect(within(day(17)).getByText('Today')).toBeTruthy();
  expect(screen.queryByText('90K')).toBeNull();

  // The cells are memoised, so this second render checks that a changed config still gets through
  // to them.
  screen.rerender(
    shown({
      2025: {
        1: {
          16: { bottom: { item: '90K', ink: 'KZStyleTextInkPrice' } },
          17: { disabled: true, bottom: { item: '95K', type: 'dot' } },
          18: { bottom: { item: <Text>Sold out</Text> } },
        },
      },
    }),
  );
  expect(screen.getByText('90K')).toHaveStyle({ color: '#fd5d1c' });
  expect(screen.queryByText('95K')).toBeNull();
  expect(screen.getByText('Sold out')).toBeTruthy();
  expect(day(17)).toBeDisabled();

  const inkOf = (number: number) =>
    StyleSheet.flatten(within(day(number)).getByText(`${number}`).props.style).color;
  // In this order: a plain day, a disabled one that is also today, a Sunday, the selected day, and
  // a holiday whose list of names is empty but which still has the holiday ink.
  expect([16, 17, 19, 20, 27].map(inkOf)).toEqual([
    '#05285d',
    '#a2a6a8',
    '#d32d55',
    '#0071ce',
    '#d32d55',
  ]);
  expect(screen.getByText('Lunar New Year')).toBeTruthy();
  expect(screen.getByText('Day off')).toBeTruthy();
});

test('a legend explains the markers and elements that it knows', () => {
  // The cast lets a marker that the calendar does not know past the compiler. Its definition is
  // then not shown either.
  const entries = [
    { legendType: 'dot' as const, definition: 'Lowest price' },
    { legendType: <Text>★</Text>, definition: 'Festival' },
    { legendType: 'star' as 'dot', definition: 'Unknown' },
  ];
  render(
    <LegendConfigProvider value={{ 2025: { 1: entries } }}>{calendar()}</LegendConfigProvider>,
  );
  expect(screen.getByText('Lowest price')).toBeTruthy();
  expect(screen.getByText('★')).toBeTruthy();
  expect(screen.queryByText('Unknown')).toBeNull();
});
