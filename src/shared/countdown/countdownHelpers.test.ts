import { calculateRemainingTime, convertSecondsToDisplayTime } from './countdownHelpers';

const NOW = Date.UTC(2027, 0, 1);
afterEach(() => jest.useRealTimers());

test.each([
  [NOW + 1000, false, 1],
  [NOW + 999, false, 0],
  [NOW - 1, true, 0],
  [String(NOW + 5000), false, 5],
  ['soon', true, 0],
  [undefined, true, 0],
  [null, true, 0],
])('until %p', (end, finished, remaining) => {
  jest.useFakeTimers({ now: NOW });
  expect(calculateRemainingTime(end)).toEqual({ finished, remaining });
});

test.each([
  [90061, { day: 1, hrsWithoutDay: 25, hrs: 1, minWithoutHrs: 1501, min: 1, sec: 1 }],
  [86399, { day: 0, hrsWithoutDay: 23, hrs: 23, minWithoutHrs: 1439, min: 59, sec: 59 }],
])('%i seconds', (seconds, expected) => {
  expect(convertSecondsToDisplayTime(seconds)).toEqual(expected);
});
