import { act, render, screen } from '@testing-library/react-native';
import { ZNKTimer, type ZNKTimerProps } from './ZNKTimer';

const { HMS, DHM } = ZNKTimer.TYPE;
const NOW = Date.UTC(2024, 1, 29);
const HOUR = 3600;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const timer = (secondsLeft: number, props?: ZNKTimerProps) => (
  <ZNKTimer endTimestamp={NOW + secondsLeft * 1000} {...props} />
);
const numbers = () => screen.getAllByText(/^\d+$/).map(({ props }) => props.children);
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test.each`
  secondsLeft   | type         | shown
  ${36 * HOUR}  | ${HMS}       | ${['36', '00', '00']}
  ${36 * HOUR}  | ${DHM}       | ${['01', '12', '00']}
  ${36 * HOUR}  | ${'other'}   | ${['01', '12', '00']}
  ${100 * HOUR} | ${undefined} | ${['100', '00', '00']}
  ${59}         | ${DHM}       | ${['00', '00', '00']}
  ${-5}         | ${HMS}       | ${['00', '00', '00']}
  ${Number.NaN} | ${HMS}       | ${['00', '00', '00']}
`('$secondsLeft seconds in the layout $type read $shown', ({ secondsLeft, type, shown }) => {
  render(timer(secondsLeft, { type }));
  expect(numbers()).toEqual(shown);
});

test('it counts by itself, rests in the background and then reads the clock anew', () => {
  const { rerender, unmount } = render(timer(130));
  pass(5);
  expect(numbers()).toEqual(['00', '02', '05']);

  rerender(timer(130, { isAppFocused: false }));
  pass(60);
  expect(numbers()).toEqual(['00', '02', '05']);

  rerender(timer(130));
  expect(numbers()).toEqual(['00', '01', '05']);
  pass(64);
  expect(numbers()).toEqual(['00', '00', '01']);
  pass(10);
  expect(numbers()).toEqual(['00', '00', '00']);
  expect(jest.getTimerCount()).toBe(0);

  rerender(timer(500, { isAppFocused: false }));
  rerender(timer(500));
  expect(jest.getTimerCount()).toBe(1);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

test('its labels follow the language, or are English', () => {
  const { rerender } = render(timer(90, { withLabel: true, locale: 'id' }));
  expect(screen.getByRole('timer', { name: '0 Jam, 1 Menit, 30 Detik' })).toBeTruthy();
  expect(screen.getByText('Menit')).toBeTruthy();
  rerender(timer(90, { withLabel: true, locale: 'fr' }));
  expect(screen.getByText('Minutes')).toBeTruthy();
});
