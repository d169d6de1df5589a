/** How long the screen below may take to come up, in milliseconds. */
const RETURNING_MS = 400;

let latestTime = 0;

/**
 * Goes back, once however fast the user taps: the second tap of a double tap meets the arrow of the screen that
 * has just come up, and would leave that one too.
 */
export function returnOnce(goBack?: () => void): void {
  const time = Date.now();
  if (Math.abs(time - latestTime) < RETURNING_MS) return;
  latestTime = time;
  goBack?.();
}

/** For tests, whose screens come up at once. */
export function forgetReturn(): void {
  latestTime = 0;
}
