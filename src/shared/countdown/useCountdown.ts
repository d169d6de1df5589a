import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { calculateRemainingTime } from './countdownHelpers';

const SECOND = 1000;

/** Other states tell nothing of whether the app is in front. */
const isInFront: Record<string, boolean | undefined> = {
  active: true,
  inactive: false,
  background: false,
};

function useIsAppActive(): boolean {
  const [isActive, setIsActive] = useState(isInFront[AppState.currentState] ?? true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      setIsActive((before) => isInFront[state] ?? before),
    );
    return () => subscription.remove();
  }, []);
  return isActive;
}

/**
 * The whole seconds until an instant, and whether it has passed: what has expired stays so. Counts while the screen and
 * the app are in front, each time from what the clock says.
 */
export function useCountdown(end: number | undefined, isScreenInFront: boolean, step = 1) {
  const [start] = useState(() => calculateRemainingTime(end));
  const [remaining, setRemaining] = useState(start.remaining);
  const [expired, setExpired] = useState(start.finished);
  // The app may leave and return while another screen covers this one.
  const isRunning = useIsAppActive() && isScreenInFront;

  useEffect(() => {
    if (end === undefined || !isRunning) return;
    const now = calculateRemainingTime(end);
    let left = now.remaining;
    setRemaining(left);
    if (now.finished) {
      setExpired(true);
      return;
    }
    const timer = setInterval(() => {
      if (left < 1) {
        clearInterval(timer);
        setExpired(true);
        return;
      }
      left -= step;
      setRemaining(left);
    }, step * SECOND);
    return () => clearInterval(timer);
  }, [end, isRunning, step]);

  return { remaining, expired };
}
