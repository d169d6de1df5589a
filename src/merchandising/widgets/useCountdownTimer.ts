import { useEffect, useEffectEvent, useReducer } from 'react';
import { ZNKTimeUtil } from '@/kits/znk/support/ZNKTimeUtil';
import type { Numeric } from '../MerchandisingSection';

const SECOND = 1000;

/**
 * Draws a component anew every second until an instant, in milliseconds. `remaining` is in days and what is left over
 * of them; without an instant there is none. `onTimerEnd` is called once, also when the end has passed before.
 */
export function useCountdownTimer(endTimestamp: Numeric | undefined, onTimerEnd?: () => void) {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const end = Number(endTimestamp) || 0;
  const timeLeft = Math.max(0, end - Date.now());
  const hasEnded = end > 0 && timeLeft === 0;

  // Waits for the moment when the count changes, so that a late timer skips no second.
  useEffect(() => {
    if (timeLeft === 0) return;
    const timer = setTimeout(drawAgain, timeLeft % SECOND || SECOND);
    return () => clearTimeout(timer);
  });

  const finish = useEffectEvent(() => onTimerEnd?.());
  useEffect(() => {
    if (hasEnded) finish();
  }, [hasEnded]);

  const seconds = Math.ceil(timeLeft / SECOND);
  return {
    remaining: end > 0 ? ZNKTimeUtil.convertSecondsToDisplayTime(seconds) : undefined,
    hasEnded,
  };
}
