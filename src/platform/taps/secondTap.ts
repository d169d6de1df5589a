import { getAndroidStatusBarHeight } from '../getAndroidStatusBarHeight';

/** How far apart the taps of a double tap may be, in milliseconds and in points. */
const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_DISTANCE = 24;

interface Tap {
  pageX: number;
  pageY: number;
  /** In milliseconds, by the clock of the event: a busy phone hands it over late. */
  time: number;
}

let latestTap: Tap | undefined;
let hasChanged = false;
/** By how much the next tap may be counted from a lower edge than the latest one. */
let edgeShift = 0;

/**
 * To be called when what was pressed has given way: to another screen, to what it lay over, to the next page of a
 * list, or to its own other state.
 */
export function noteChangeUnderFinger(): void {
  hasChanged = true;
}

/** For a press on "Try Again" and its like: what comes may be there before the second tap of a double tap. */
export const givingWay = (press: () => unknown) => () => {
  noteChangeUnderFinger();
  press();
};

/**
 * To be called when a window above the screen has gone. On Android 15 it counts from the edge of the phone, and the
 * screen below it from under the status bar.
 */
export function noteWindowGone(): void {
  edgeShift = getAndroidStatusBarHeight();
  noteChangeUnderFinger();
}

/**
 * To be asked once at each tap: whether it is the second one of a double tap whose first has changed what stands
 * there. It was meant for what has gone.
 */
export function isSecondTap(tap: Tap): boolean {
  const isSecond =
    hasChanged &&
    latestTap !== undefined &&
    tap.time - latestTap.time < DOUBLE_TAP_MS &&
    Math.abs(tap.pageX - latestTap.pageX) < DOUBLE_TAP_DISTANCE &&
    Math.abs(tap.pageY - latestTap.pageY) < DOUBLE_TAP_DISTANCE + edgeShift;
  latestTap = tap;
  edgeShift = 0;
  // A third tap as quick as the second is none for what is new either.
  hasChanged = isSecond;
  return isSecond;
}

/** To be called when the latest tap has turned out to be none: the finger scrolls. */
export function forgetTap(): void {
  latestTap = undefined;
}
