import { StatusBar } from 'react-native';
import { isSecondTap, noteChangeUnderFinger } from './secondTap';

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

test('a tap on a window of Android 15 is known again on the screen below, which begins under the status bar', () => {
  const screenTap = { ...first, pageY: first.pageY - 40, time: 1150 };
  for (const height of [undefined, 40]) {
    StatusBar.currentHeight = height;
    isSecondTap(first);
    noteChangeUnderFinger();
    expect(isSecondTap(screenTap)).toBe(height === 40);
  }
});
