import { useEffect, useState } from 'react';

/**
 * A value that changes quickly, such as what is being typed, as it was when it last rested for `delay` milliseconds.
 * Another `initial` one holds until the value has rested for the first time.
 */
export function useRestingValue<Value>(value: Value, delay: number, initial = value): Value {
  const [restingValue, setRestingValue] = useState(initial);
  useEffect(() => {
    const timer = setTimeout(() => setRestingValue(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return delay > 0 ? restingValue : value;
}
