import { type ComponentType, useState } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import type { ScreenComponent, ScreenStatics } from '@/shared/navigation/types';
import withAppFocus, { type AppFocusProps } from '@/shared/navigation/withAppFocus';
import { useCountdown } from './useCountdown';

/** Where a countdown may find its end, in milliseconds. The first number counts. */
interface CountdownSource {
  item?: { attributes?: { countdownTimestamp?: unknown } };
  sectionData?: { countdown?: { endTimestamp?: unknown } };
  endTimestamp?: number;
  /** Stands for `expired` where there is no end to count to. */
  parentExpired?: boolean;
}

export interface CountdownProps extends AppFocusProps {
  /** Whole seconds. */
  remaining: number;
  expired?: boolean;
}

function findEnd({ item, sectionData, endTimestamp }: CountdownSource): number | undefined {
  const candidates = [item?.attributes?.countdownTimestamp, sectionData?.countdown?.endTimestamp];
  const found = candidates.find((candidate) => typeof candidate === 'number');
  return found ?? (endTimestamp || undefined);
}

/**
 * Gives a component the seconds that remain until an instant, and whether that has passed. The countdown rests while
 * the screen or the app is not in front.
 */
export function withCountdownTimer<Props extends object>(
  Component: ComponentType<Props> & ScreenStatics,
) {
  const Inner: ScreenComponent = Component;

  function CountdownTimer(props: CountdownSource & AppFocusProps) {
    const [end] = useState(() => findEnd(props));
    const { remaining, expired } = useCountdown(end, !props.navigation || props.isFocused);
    return (
      <Inner
        {...props}
        remaining={remaining}
        expired={end === undefined ? props.parentExpired : expired}
      />
    );
  }

  return withAppFocus<CountdownSource & Omit<Props, keyof CountdownProps> & AppFocusProps>(
    copyStatics(CountdownTimer, Component),
  );
}
