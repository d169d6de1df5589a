/** How long a tap may still meet what is about to be covered. A slow phone hears a second tap this late. */
export const OPENING_MS = 1000;

interface Opening {
  target: string;
  time: number;
  answer: unknown;
}

let latest: Opening | undefined;

/**
 * Asks the host or the phone to open something, once however fast the user taps: asked for the same again
 * within a second, it gives the first answer without opening anything. `deepLinkOpener`, `nativeNavigation` and
 * `linkingUtils` do this for their callers.
 */
export function openOnce<Answer>(target: string, open: () => Answer): Answer {
  const time = Date.now();
  if (latest?.target === target && Math.abs(time - latest.time) < OPENING_MS) {
    return latest.answer as Answer;
  }
  const answer = open();
  latest = { target, time, answer };
  return answer;
}

/** For when the user is back: whoever taps on the same now means it. */
export function forgetOpening(): void {
  latest = undefined;
}

/**
 * Resolves when what has just been opened covers the screen. `useOpeningPress` waits for it; a press that may
 * also open nothing does so by itself, within `useOneAtATime`.
 */
export const untilOpened = (): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, OPENING_MS));
