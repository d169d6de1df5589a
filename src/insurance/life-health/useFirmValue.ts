import { useCallback, useLayoutEffect, useState } from 'react';

/**
 * For controls that go on showing what was done to them, whatever their owner makes of it. One that gets `shown` and
 * reports through `show` comes back to the owner's value when that stays as it was:
 *
 *     const [shown, show] = useFirmValue(value);
 *     <Slider value={shown} onSlidingComplete={(stop) => { show(stop); choose(stop); }} />
 */
export function useFirmValue<Value>(value: Value): [shown: Value, show: (reported: Value) => void] {
  // A control only notices another value than its last one, so it gets its own for one drawing.
  const [reported, setReported] = useState<{ value: Value }>();
  useLayoutEffect(() => {
    if (reported) setReported(undefined);
  }, [reported]);
  const show = useCallback((next: Value) => setReported({ value: next }), []);
  return [reported ? reported.value : value, show];
}
