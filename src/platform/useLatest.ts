import { type RefObject, useLayoutEffect, useRef } from 'react';

/** What the last drawing was given, for timers and answers that come long after their own drawing. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
