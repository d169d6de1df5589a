import { useEffect, useRef } from 'react';

type Check<Answer> = (finish: (answer?: Answer) => void) => void;

/**
 * Repeats a check until it finishes with an answer. When the component goes first, the poll ends without
 * one, so that nobody waits for ever.
 */
export function usePoll() {
  const stop = useRef<() => void>(undefined);
  useEffect(() => () => stop.current?.(), []);

  return <Answer>(interval: number, check: Check<Answer>) =>
    new Promise<Answer | undefined>((resolve) => {
      const finish = (answer?: Answer) => {
        clearInterval(timer);
        resolve(answer);
      };
      const timer = setInterval(() => check(finish), interval);
      stop.current = () => finish();
    });
}
