import { useCallback, useEffect, useRef } from 'react';

/** Runs a task on the next turn of the event loop, unless its component is gone by then. */
export function useNextTurn(): (task: () => void) => void {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const waiting = timers.current;
    return () => waiting.forEach(clearTimeout);
  }, []);

  return useCallback((task) => {
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      task();
    }, 0);
    timers.current.add(timer);
  }, []);
}
