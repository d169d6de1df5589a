import { setTimeout as pause } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import type { SnackbarHandle, SnackbarOptions } from './createSnackbarPresenter';
import { withSnackbar } from './withSnackbar';
import { ZNKContainer } from './ZNKContainer';
import { ZNKSnackbar } from './ZNKSnackbar';
import { ZNKSnackbarContainer } from './ZNKSnackbarContainer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const show = (options: SnackbarOptions) => act(() => ZNKSnackbarContainer.show(options));

/** The styles of everything around a text, the nearest first. */
function stylesAround(text: string) {
  const styles = [];
  for (let part = screen.getByText(text).parent; part; part = part.parent) {
    if (typeof part.type === 'string') styles.push(StyleSheet.flatten(part.props.style) ?? {});
  }
  return styles;
}
const backgroundOf = (text: string) =>
  stylesAround(text).find((style) => style.backgroundColor)?.backgroundColor;

/** How far the bar is from an edge of the page. */
const distance = (text: string, edge: 'top' | 'bottom') =>
  stylesAround(text).find((style) => style[edge] !== undefined)?.[edge];

test('without a page nothing shows, and a page that is gone takes no more bars', () => {
  expect(() => show({ message: 'Saved' })).not.toThrow();
  const { unmount } = render(<ZNKContainer />);
  show({ message: 'Saved' });
  expect(screen.getByText('Saved')).toBeTruthy();
  unmount();
  show({ message: 'Saved' });
  pass(0);
  expect(jest.getTimerCount()).toBe(0);
});

function openAndClosePage() {
  const booking = { id: 7 };
  const { unmount } = render(<ZNKContainer />);
  show({ message: 'Saved', onClose: () => booking });
  unmount();
  return new WeakRef(booking);
}

test('nothing keeps a page that is gone in memory', async () => {
  jest.useRealTimers();
  const booking = openAndClosePage();
  render(<Text>Another screen</Text>).unmount();
  await pause(300);
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  expect(booking.deref()).toBeUndefined();
});

test('the page that was drawn last shows the bars', () => {
  const page = (name: string) => (
    <ZNKContainer>
      <Text>{name}</Text>
    </ZNKContainer>
  );
  const first = render(page('first'));
  const second = render(page('second'));
  show({ message: 'One' });
  expect([first.queryByText('One'), second.queryByText('One')].map(Boolean)).toEqual([false, true]);
  first.rerender(page('first again'));
  show({ message: 'Two' });
  expect([first.queryByText('Two'), second.queryByText('Two')].map(Boolean)).toEqual([true, false]);
});

test.each`
  duration     | time
  ${undefined} | ${2500}
  ${-1}        | ${2500}
  ${'5000'}    | ${2500}
  ${5000}      | ${5000}
`('a bar with the duration $duration leaves after $time ms', ({ duration, time }) => {
  const onClose = jest.fn();
  render(<ZNKContainer />);
  show({ message: 'Saved', duration, onClose });
  pass(time - 1);
  expect(distance('Saved', 'bottom')).toBe(0);
  pass(101);
  expect(distance('Saved', 'bottom')).toBeCloseTo(-100, -1);
  expect(onClose).not.toHaveBeenCalled();
  pass(150);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(onClose.mock.calls).toEqual([['timeout']]);
});

test('a new bar takes the place, the look and the time of the one before', () => {
  const onClose = jest.fn();
  render(<ZNKContainer />);
  show({ message: 'No seat', title: 'Sorry', variant: 'ALERT', duration: 3000, onClose });
  expect(backgroundOf('No seat')).toBe('#EC3A3E');
  pass(1000);

  show({ message: 'Seat kept', duration: 3000, position: 'top', offset: 56 });
  expect(screen.queryByText('Sorry')).toBeNull();
  expect(backgroundOf('Seat kept')).toBe('#05A569');
  pass(2900);
  expect(distance('Seat kept', 'top')).toBe(56);
  pass(400);
  expect(screen.queryByText('Seat kept')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});

test('a bar that comes while another leaves stays', () => {
  const onClose = jest.fn();
  render(<ZNKContainer />);
  show({ message: 'One', duration: 1000, onClose });
  pass(1100);
  show({ message: 'Two', duration: 0 });
  expect(onClose.mock.calls).toEqual([['timeout']]);
  pass(60_000);
  expect(distance('Two', 'bottom')).toBe(0);
});

test('the action runs once, then closes the bar unless it should not', () => {
  const actionOnPress = jest.fn();
  const onClose = jest.fn();
  render(<ZNKContainer />);
  show({ message: 'Gone', duration: 0, actionText: 'Undo', actionOnPress, isClosedOnPress: false });
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  pass(300);
  expect(actionOnPress).toHaveBeenCalledTimes(1);

  show({ message: 'Gone', duration: 0, actionOnPress, onClose });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pass(50);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(actionOnPress).toHaveBeenCalledTimes(2);
  expect(onClose).not.toHaveBeenCalled();
  pass(300);
  expect(onClose.mock.calls).toEqual([['onPress']]);
  expect(screen.queryByText('Gone')).toBeNull();
});

const V1 = 'Snackbar V1 is not a part of Orvella UI. We recommend you to use Snackbar V2 instead.';
const typeWarning = (version: string) =>
  `Using "type" props at Snackbar ${version} will be deprecated. Please use "variant" props instead`;

test.each`
  version      | type         | variant            | background   | warnings
  ${undefined} | ${'ERROR'}   | ${'POSITIVE'}      | ${'#EC3A3E'} | ${[typeWarning('V2')]}
  ${undefined} | ${undefined} | ${'ERROR'}         | ${'#EC3A3E'} | ${[]}
  ${undefined} | ${undefined} | ${'NEUTRAL_LIGHT'} | ${'#F7F9FA'} | ${[]}
  ${undefined} | ${undefined} | ${'OTHER'}         | ${'#05A569'} | ${[]}
  ${1}         | ${undefined} | ${'WARNING'}       | ${'#FFDC00'} | ${[V1]}
  ${1}         | ${'SUCCESS'} | ${'ALERT'}         | ${'#05A569'} | ${[V1, typeWarning('V1')]}
  ${1}         | ${undefined} | ${'SUBTLE_ALERT'}  | ${undefined} | ${[V1]}
`(
  'version $version, type $type and variant $variant give $background',
  ({ background, warnings, ...look }) => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    const { rerender } = render(<ZNKSnackbar {...look} message="Hello" />);
    rerender(<ZNKSnackbar {...look} message="Hello again" />);
    expect(backgroundOf('Hello again')).toBe(background);
    expect(warn.mock.calls.flat().sort()).toEqual([...warnings].sort());
    warn.mockRestore();
  },
);

const givenToSeat: unknown[] = [];
function Seat({ snackbar, name }: { snackbar?: SnackbarHandle; name: string }) {
  givenToSeat.push(snackbar);
  return <Text onPress={() => snackbar?.show({ message: 'Kept' })}>{name}</Text>;
}
Seat.navigationOptions = { title: 'Seat' };
const SeatWithSnackbar = withSnackbar(Seat);

test('a component gets a container of its own', () => {
  render(<SeatWithSnackbar name="12A" />);
  expect(givenToSeat).toEqual([undefined, { show: expect.any(Function) }]);
  fireEvent.press(screen.getByText('12A'));
  expect(screen.getByText('Kept')).toBeTruthy();
  expect(SeatWithSnackbar.navigationOptions.title).toBe('Seat');
});
