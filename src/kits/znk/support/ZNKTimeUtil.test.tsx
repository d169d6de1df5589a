import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ZNKTimeUtil } from './ZNKTimeUtil';

const { convertSecondsToDisplayTime, padNumber, withTimerSecondInterval } = ZNKTimeUtil;

const Countdown = withTimerSecondInterval(({ remaining }: { remaining: number }) => (
  <Text>{`${remaining} left`}</Text>
));

test('seconds are split into days, hours, minutes and seconds', () => {
  expect(convertSecondsToDisplayTime(90061)).toEqual({ day: 1, hrs: 1, min: 1, sec: 1 });
  expect(convertSecondsToDisplayTime(59)).toEqual({ day: 0, hrs: 0, min: 0, sec: 59 });
  expect([0, 7, 10, 123].map(padNumber)).toEqual(['00', '07', '10', '123']);
});

test('a countdown shows every second, ends at zero and then rests', () => {
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  render(<Countdown endTimestamp={String(Date.now() + 2500)} />);
  const seen: string[] = [];
  for (let second = 0; second < 4; second++) {
    seen.push(String(screen.getByText(/left/).props.children));
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(seen).toEqual(['3 left', '2 left', '1 left', '0 left']);
  expect(jest.getTimerCount()).toBe(0);

  screen.rerender(<Countdown endTimestamp={Date.now() + 9000} />);
  expect(screen.getByText('9 left')).toBeOnTheScreen();
  screen.unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
