import { useEffect, useState } from 'react';

/** A value that changes quickly, such as what is being typed, as it was when it last rested for `delay` milliseconds. */
export function useRestingValue<Value>(value: Value, delay: number): Value {
  const [restingValue, setRestingValue] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setRestingValue(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return delay > 0 ? restingValue : value;
}
