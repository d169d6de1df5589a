import { type ComponentType, useState } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import { useCountdown } from '@/shared/countdown/useCountdown';
import type { CompatNavigation, ScreenComponent } from '@/shared/navigation/types';
import withAppFocus, { type AppFocusProps } from '@/shared/navigation/withAppFocus';

export interface SeatHoldProps extends AppFocusProps {
  navigation: CompatNavigation;
  /** The seats are free for others again. */
  expired: boolean;
  /** Whole seconds left on the seats. */
  remaining: number;
  /** Whole seconds left to finish the booking. */
  bookingRemaining: number;
}

const HOLD_MS = 300_000;
const BOOKING_MS = 600_000;
/** In seconds. */
const STEP = 10;

/** Counts down how long the seats stay held, from the page's start. */
export function withSeatHoldCountdown<Props extends SeatHoldProps>(
  Component: ComponentType<Props>,
) {
  const Inner: ScreenComponent = Component;

  function SeatHoldCountdown(props: Pick<SeatHoldProps, 'navigation' | keyof AppFocusProps>) {
    const [{ end, allowance }] = useState(() => {
      const { getParam } = props.navigation;
      const hold = getParam<number | undefined>('seatHoldExpiration') ?? HOLD_MS;
      const booking = getParam<number | undefined>('bookingExpiration') ?? BOOKING_MS;
      return { end: Date.now() + hold, allowance: Math.ceil((booking - hold) / 1000) };
    });
    const { remaining, expired } = useCountdown(end, props.isFocused, STEP);
    return (
      <Inner
        {...props}
        expired={expired}
        remaining={remaining}
        bookingRemaining={remaining + allowance}
      />
    );
  }

  return withAppFocus(copyStatics(SeatHoldCountdown, Inner));
}
