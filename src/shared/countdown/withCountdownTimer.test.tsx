import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import type { CompatNavigation } from '@/shared/navigation/types';
import CountdownBoxes from '@/view-description/components/CountdownBoxes';
import { type CountdownProps, withCountdownTimer } from './withCountdownTimer';

const NOW = Date.UTC(2027, 0, 1);
const inSeconds = (seconds: number) => NOW + seconds * 1000;
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const Offer = ({ remaining, expired }: CountdownProps) => (
  <Text>{`${remaining} ${expired ? 'over' : 'left'}`}</Text>
);
Offer.navigationOptions = { title: 'Offers' };
const TimedOffer = withCountdownTimer(Offer);
const shown = () => screen.root.props.children;

test('it counts to 0, and is over a second later', () => {
  render(<TimedOffer endTimestamp={inSeconds(2)} />);
  const seen = [shown()];
  for (let second = 1; second <= 4; second += 1) {
    pass(1);
    seen.push(shown());
  }
  expect(seen).toEqual(['2 left', '1 left', '0 left', '0 over', '0 over']);
  expect(jest.getTimerCount()).toBe(0);
  expect(TimedOffer.navigationOptions).toEqual({ title: 'Offers' });
});

test.each([
  [
    { item: { attributes: { countdownTimestamp: inSeconds(9) } }, endTimestamp: inSeconds(5) },
    '9 left',
  ],
  [
    {
      item: { attributes: { countdownTimestamp: String(inSeconds(9)) } },
      sectionData: { countdown: { endTimestamp: inSeconds(7) } },
    },
    '7 left',
  ],
  [{ endTimestamp: inSeconds(-1), parentExpired: false }, '0 over'],
  [{ endTimestamp: 0, parentExpired: true }, '0 over'],
  [{ parentExpired: false }, '0 left'],
])('%j gives %s', (source, expected) => {
  render(<TimedOffer {...source} />);
  expect(shown()).toBe(expected);
});

test('it rests while the screen or the app is not in front, and then reads the clock', () => {
  const tellScreen: Record<string, () => void> = {};
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, listener: () => void) {
      tellScreen[event] = listener;
      return { remove: () => delete tellScreen[event] };
    },
  } as unknown as CompatNavigation;
  const appListeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appListeners.add(listener);
    return { remove: () => appListeners.delete(listener) };
  });
  const tellApp = (state: AppStateStatus) =>
    act(() => {
      for (const listener of appListeners) listener(state);
    });

  render(<TimedOffer endTimestamp={inSeconds(300)} navigation={navigation} />);
  pass(10);
  isFocused = false;
  act(tellScreen.willBlur);
  pass(60);
  expect(shown()).toBe('290 left');
  isFocused = true;
  act(tellScreen.didFocus);
  expect(shown()).toBe('230 left');

  tellApp('background');
  pass(30);
  tellApp('unknown');
  expect(shown()).toBe('230 left');
  tellApp('active');
  expect(shown()).toBe('200 left');

  screen.unmount();
  expect([jest.getTimerCount(), appListeners.size, Object.keys(tellScreen)]).toEqual([0, 0, []]);
});

test('the boxes show every unit with its title', () => {
  const columnTitle = { day: 'Days', hour: 'Hours', minute: 'Minutes', second: 'Seconds' };
  render(<CountdownBoxes endTimestamp={inSeconds(123 * 86400 + 3661)} columnTitle={columnTitle} />);
  expect(screen.getAllByText(/^\d+$/).map(({ props }) => props.children)).toEqual([
    '123',
    '01',
    '01',
    '01',
  ]);
  pass(1);
  expect(screen.getByRole('timer')).toHaveAccessibleName('123 Days, 1 Hours, 1 Minutes, 0 Seconds');
});
