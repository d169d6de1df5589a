import { type ComponentProps, useEffect, useRef } from 'react';
import { ZNKButton } from '@/kits/znk';
import { useLatest } from '@/platform/useLatest';

interface HoldButtonProps extends ComponentProps<typeof ZNKButton.Icon> {
  /** Called once for a press and, while the button is held, again and again, ever faster. */
  onStep: () => void;
}

const SLOWEST = 200;
const FASTEST = 50;
const ACCELERATION = 15;
/** Within this time after a touch, the press that is reported is its own. */
const TOUCH_ECHO = 500;

export function HoldButton({ onStep, ...button }: HoldButtonProps) {
  const latestOnStep = useLatest(onStep);
  const repeat = useRef<ReturnType<typeof setTimeout>>(undefined);
  const releasedAt = useRef(0);

  const step = (before: number) => {
    const interval = Math.max(before - ACCELERATION, FASTEST);
    repeat.current = setTimeout(() => step(interval), interval);
    latestOnStep.current();
  };
  const release = () => {
    clearTimeout(repeat.current);
    releasedAt.current = Date.now();
  };
  useEffect(() => () => clearTimeout(repeat.current), []);

  return (
    <ZNKButton.Icon
      {...button}
      onPressIn={() => {
        clearTimeout(repeat.current);
        releasedAt.current = Number.POSITIVE_INFINITY;
        step(SLOWEST);
      }}
      onPressOut={release}
      // A screen reader reports nothing but the press.
      onPress={() => {
        if (Date.now() - releasedAt.current > TOUCH_ECHO) latestOnStep.current();
      }}
    />
  );
}
