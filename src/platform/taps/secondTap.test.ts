import { setPlatform } from '@host/testing/host';
import { isSecondTap, noteChangeUnderFinger, noteWindowGone } from './secondTap';

const first = { pageX: 100, pageY: 500, time: 1000 };

test.each`
  second                                    | isSecond
  ${{ pageX: 104, pageY: 508, time: 1150 }} | ${true}
  ${{ pageX: 100, pageY: 500, time: 1400 }} | ${false}
  ${{ pageX: 100, pageY: 300, time: 1150 }} | ${false}
`(
  'after a tap has opened a screen, one at $second.time ms is stopped: $isSecond',
  ({ second, isSecond }) => {
    isSecondTap(first);
    noteChangeUnderFinger();
    expect(isSecondTap(second)).toBe(isSecond);
    // A screen that stays takes quick taps, as on a plus button.
    expect(isSecondTap({ ...second, time: second.time + 400 })).toBe(false);
    expect(isSecondTap({ ...second, time: second.time + 500 })).toBe(false);
  },
);

test.each`
  what                               | noteChange               | isSecond
  ${'a window has gone'}             | ${noteWindowGone}        | ${true}
  ${'one row of a list has changed'} | ${noteChangeUnderFinger} | ${false}
`(
  'on Android 15 a tap that is counted higher up by a status bar is a second one when $what: $isSecond',
  ({ noteChange, isSecond }) => {
    setPlatform('android');
    isSecondTap(first);
    noteChange();
    expect(isSecondTap({ ...first, pageY: first.pageY - 40, time: 1150 })).toBe(isSecond);
  },
);
