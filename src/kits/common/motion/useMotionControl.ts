import { type Ref, useEffect, useImperativeHandle, useState } from 'react';

export interface MotionHandle {
  start: () => void;
  stop: () => void;
}

export interface ControlledMotionProps {
  /** Whether the motion runs from the first moment. */
  autoplay?: boolean;
  ref?: Ref<MotionHandle>;
}

/** Lets the owner of a component start and stop its motion, which ends with the component. */
export function useMotionControl(
  motion: MotionHandle,
  { autoplay = true, ref }: ControlledMotionProps,
) {
  const [isAutomatic] = useState(autoplay);

  useImperativeHandle(ref, () => ({ start: motion.start, stop: motion.stop }), [motion]);

  useEffect(() => {
    if (isAutomatic) motion.start();
    return motion.stop;
  }, [motion, isAutomatic]);
}
