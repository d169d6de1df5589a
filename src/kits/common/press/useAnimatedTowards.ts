import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

interface Course {
  /** In milliseconds. */
  duration: number;
  /** Slow at both ends unless another curve is given. */
  easing?: EasingFunction;
  /** Where the number stands at first, when not at its target. */
  from?: number;
  /** Called when the number has arrived. */
  onArrive?: () => void;
}

/**
 * A number that runs to its target, from wherever it is, each time the target changes. It may drive colours
 * and sizes, so the script moves it.
 */
export function useAnimatedTowards(
  target: number,
  { duration, easing, from = target, onArrive }: Course,
) {
  const [value] = useState(() => new Animated.Value(from));
  const heading = useRef<number>(from);

  const run = useEffectEvent(() =>
    Animated.timing(value, { toValue: target, duration, easing, useNativeDriver: false }),
  );
  const arrive = useEffectEvent(() => onArrive?.());

  useEffect(() => {
    if (heading.current === target) return;
    heading.current = target;
    const course = run();
    course.start(({ finished }) => finished && arrive());
    return () => {
      heading.current = Number.NaN;
      course.stop();
    };
  }, [target]);

  return value;
}
