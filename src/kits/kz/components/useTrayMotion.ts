import { type RefObject, useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import { easingOf } from '../theme/easingOf';
import type { KZPrimitives } from '../theme/KZPrimitives';
import { useKZTheme } from '../theme/useKZTheme';

/** All heights are shares of the window's. */
interface Tray {
  isPresent: boolean;
  isOpen: boolean;
  /** Where the tray rests; 0 until its content is measured. */
  resting: number;
  /** How far it can be pulled up. */
  maximum: number;
  windowHeight: number;
  close: () => void;
  /** Called when the tray has sunk. */
  leave: () => void;
}

function createMotion(
  { duration, transition }: KZPrimitives['KZAnimation'],
  tray: RefObject<Tray>,
) {
  const height = new Animated.Value(0);
  const opacity = new Animated.Value(0);

  const run = (
    value: Animated.Value,
    toValue: number,
    time: number,
    curve = transition.easeInOut,
  ) =>
    Animated.timing(value, {
      toValue,
      duration: time,
      easing: easingOf(curve),
      useNativeDriver: false,
    });
  const rise = (toHeight: number, time = duration.moderate) =>
    Animated.parallel([
      run(opacity, 1, time),
      run(height, toHeight, time, transition.easeOutBounce),
    ]);
  const sink = () =>
    Animated.parallel([run(opacity, 0, duration.quick), run(height, 0, duration.quick)]);

  const stop = () => {
    let reached = 0;
    opacity.stopAnimation();
    height.stopAnimation((value) => {
      reached = value;
    });
    return reached;
  };

  /** Where the finger and the tray were at the first move, and where the tray was pulled since. */
  let drag: { dy: number; start: number; pulledTo: number } | undefined;

  const letGo = (dy: number) => {
    const { isOpen, resting, maximum, close } = tray.current;
    const isPulledDown = drag !== undefined && drag.pulledTo < resting;
    drag = undefined;
    if (!isOpen) return;
    if (dy >= 0 && isPulledDown) close();
    else rise(dy < 0 ? maximum : resting, duration.quick).start();
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove(_, { dy }) {
      const { isOpen, resting, maximum, windowHeight } = tray.current;
      if (!isOpen) return;
      drag ??= { dy, start: stop(), pulledTo: 0 };
      const wanted = drag.start - (dy - drag.dy) / windowHeight;
      drag.pulledTo = Math.max(0, Math.min(maximum, wanted));
      height.setValue(drag.pulledTo);
      opacity.setValue(Math.min(1, drag.pulledTo / resting));
    },
    onPanResponderRelease: (_, { dy }) => letGo(dy),
    onPanResponderTerminate: (_, { dy }) => letGo(dy),
  });

  return { height, opacity, rise, sink, stop, panHandlers };
}

/** Lets a tray rise, follow the finger on its handle, and sink. */
export function useTrayMotion(tray: Tray) {
  const { KZAnimation } = useKZTheme().KZPrimitives;
  const latest = useLatest(tray);
  const [motion] = useState(() => createMotion(KZAnimation, latest));
  const { isPresent, isOpen, resting, leave } = tray;

  useEffect(() => {
    if (!isPresent || (isOpen && resting === 0)) return;
    const course = isOpen ? motion.rise(resting) : motion.sink();
    course.start(({ finished }) => {
      if (finished && !isOpen) leave();
    });
    return () => {
      motion.stop();
    };
  }, [motion, isPresent, isOpen, resting, leave]);

  return motion;
}
