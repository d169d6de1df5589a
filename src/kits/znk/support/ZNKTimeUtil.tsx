import { type ComponentType, useEffect, useReducer } from 'react';

const SECOND = 1000;

const padNumber = (value: number) => String(value).padStart(2, '0');

const convertSecondsToDisplayTime = (seconds: number) => ({
  day: Math.floor(seconds / 86400),
  hrs: Math.floor(seconds / 3600) % 24,
  min: Math.floor(seconds / 60) % 60,
  sec: seconds % 60,
});

export interface CountdownProps {
  /** The instant at which nothing is left, in milliseconds; a backend may write it as text. */
  endTimestamp?: number | string;
}

/** Gives a component the whole seconds that remain until `endTimestamp`, anew every second. */
function withTimerSecondInterval<Props extends { remaining: number }>(
  Component: ComponentType<Props>,
) {
  return function SecondTimer(props: Omit<Props, 'remaining'> & CountdownProps) {
    const [, drawAgain] = useReducer((count: number) => count + 1, 0);
    const timeLeft = Math.max(0, (Number(props.endTimestamp) || 0) - Date.now());

    // Waits for the moment when the count changes, so that a late timer never skips a second.
    useEffect(() => {
      if (timeLeft === 0) return;
      const timer = setTimeout(drawAgain, timeLeft % SECOND || SECOND);
      return () => clearTimeout(timer);
    });

    return <Component {...(props as unknown as Props)} remaining={Math.ceil(timeLeft / SECOND)} />;
  };
}

export const ZNKTimeUtil = { padNumber, convertSecondsToDisplayTime, withTimerSecondInterval };
