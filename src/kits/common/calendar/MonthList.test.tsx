import { setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { KZCalendar } from '@/kits/kz/calendar/KZCalendar';

const WIDTH = 320;
const HEIGHT = 500;

const span = { minDate: new Date(2025, 0, 15), maxDate: new Date(2025, 3, 3) };

const goTo = jest.spyOn(FlatList.prototype, 'scrollToIndex');
const destinations = () => goTo.mock.calls.map(([{ index }]) => index);

/** Lets the list believe that it is this large, and that a finger left it there. */
function show(firstMonth: number, monthsInView: number) {
  const list = screen.getByTestId('months');
  const view = { width: WIDTH * monthsInView, height: HEIGHT };
  fireEvent(list, 'layout', { nativeEvent: { layout: { x: 0, y: 0, ...view } } });
  fireEvent(list, 'contentSizeChange', WIDTH * 4, HEIGHT);
  fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: WIDTH * firstMonth, y: 0 },
      contentSize: { width: WIDTH * 4, height: HEIGHT },
      layoutMeasurement: view,
    },
  });
  act(() => jest.advanceTimersByTime(100));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one month in view: the arrows of each lead from the one that is shown', () => {
  render(
    <KZCalendar
      {...span}
      date={new Date(2025, 1, 5)}
      onChange={() => {}}
      width={WIDTH}
      testID="months"
    />,
  );
  expect(screen.getByText('February 2025')).toBeTruthy();
  expect(screen.queryByText('January 2025')).toBeNull();

  show(1, 1);
  const arrow = (month: string) => screen.getAllByRole('button', { name: month })[0];
  fireEvent.press(arrow('March 2025'));
  show(2, 1);
  fireEvent.press(arrow('April 2025'));
  show(3, 1);
  expect(arrow('May 2025')).toBeDisabled();
  // That of April, which leads back; the first one is February's.
  fireEvent.press(screen.getAllByRole('button', { name: 'March 2025' })[1]);
  expect(destinations()).toEqual([2, 3, 2]);
});

test('two months in view: one pair of arrows, which ends with the last two months', () => {
  render(
    <KZCalendar
      {...span}
      onChange={() => {}}
      numberOfRenderedMonth={2}
      width={WIDTH}
      testID="months"
    />,
  );
  show(0, 2);
  const arrows = () => screen.getAllByRole('button', { name: /^\w+ 202[45]$/ });
  expect(arrows()).toHaveLength(2);
  expect(arrows()[0]).toBeDisabled();
  fireEvent.press(arrows()[1]);
  show(1, 2);
  expect(arrows()[0]).toBeEnabled();
  fireEvent.press(arrows()[1]);
  show(2, 2);
  expect(arrows()[1]).toBeDisabled();
  expect(destinations()).toEqual([1, 2]);
});

test.each`
  pick                     | destination
  ${new Date(2025, 0, 20)} | ${[]}
  ${new Date(2025, 1, 20)} | ${[1]}
`('with two months in view, a pick of $pick moves to $destination', ({ pick, destination }) => {
  const onChange = jest.fn();
  render(
    <KZCalendar {...span} onChange={onChange} numberOfRenderedMonth={2} autoScrollToSelectedDate />,
  );
  fireEvent.press(screen.getAllByRole('button', { name: '20' })[pick.getMonth()]);
  expect(onChange).toHaveBeenCalledWith(pick);
  expect(destinations()).toEqual(destination);
});

test('an unfolded phone keeps the month in view, also where Android reaches it only with the wider months', () => {
  const sent = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  setPlatform('android');
  const calendar = (width: number) => (
    <KZCalendar {...span} onChange={() => {}} width={width} testID="months" />
  );
  const { rerender } = render(calendar(WIDTH));
  show(3, 1);
  rerender(calendar(WIDTH + 40));
  sent.mockClear();
  // Until then the list ends before that month, and tells of the one where it had to stop.
  show(2, 1);
  expect(sent.mock.calls).toEqual([[{ offset: 3 * (WIDTH + 40), animated: false }]]);
});
