import { type ComponentType, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { copyStatics } from '@/platform/copyStatics';
import type { ScreenComponent, ScreenStatics } from '@/shared/navigation/types';
import withAppFocus, { type AppFocusProps } from '@/shared/navigation/withAppFocus';
import { calculateRemainingTime } from './countdownHelpers';

/** Where a countdown may find its end, in milliseconds. The first number counts. */
interface CountdownSource {
  item?: { attributes?: { countdownTimestamp?: unknown } };
  sectionData?: { countdown?: { endTimestamp?: unknown } };
  endTimestamp?: number;
  /** Stands for `expired` where there is no end to count to. */
  parentExpired?: boolean;
}

export interface CountdownProps extends AppFocusProps {
  /** Whole seconds. */
  remaining: number;
  expired?: boolean;
}

const SECOND = 1000;

function findEnd({ item, sectionData, endTimestamp }: CountdownSource): number | undefined {
  const candidates = [item?.attributes?.countdownTimestamp, sectionData?.countdown?.endTimestamp];
  const found = candidates.find((candidate) => typeof candidate === 'number');
  return found ?? (endTimestamp || undefined);
}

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

/** Counts down while `isRunning`, each time from what the clock says. What has expired stays so. */
function useCountdown(end: number | undefined, isRunning: boolean) {
  const [start] = useState(() => calculateRemainingTime(end));
  const [remaining, setRemaining] = useState(start.remaining);
  const [expired, setExpired] = useState(start.finished);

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
      left -= 1;
      setRemaining(left);
    }, SECOND);
    return () => clearInterval(timer);
  }, [end, isRunning]);

  return { remaining, expired };
}

/**
 * Gives a component the seconds that remain until an instant, and whether that has passed. The countdown rests while
 * the screen or the app is not in front.
 */
export function withCountdownTimer<Props extends object>(
  Component: ComponentType<Props> & ScreenStatics,
) {
  const Inner: ScreenComponent = Component;

  function CountdownTimer(props: CountdownSource & AppFocusProps) {
    const [end] = useState(() => findEnd(props));
    // `isAppFocused` misses what happens to the app while another screen covers this one.
    const isAppActive = useIsAppActive();
    const isScreenInFront = !props.navigation || props.isFocused;
    const { remaining, expired } = useCountdown(end, isAppActive && isScreenInFront);
    return (
      <Inner
        {...props}
        remaining={remaining}
        expired={end === undefined ? props.parentExpired : expired}
      />
    );
  }

  return withAppFocus<CountdownSource & Omit<Props, keyof CountdownProps> & AppFocusProps>(
    copyStatics(CountdownTimer, Component),
  );
}
