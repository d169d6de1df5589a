import type { ComponentProps } from 'react';
import { Easing } from 'react-native';
import { type Pulse, PulsingDot } from '@/kits/common/motion/PulsingDot';
import { useTheme } from '../theme/ThemeContext';

const growing = (start: number) => ({ at: [0, start, 1], scale: [0, 0, 1], opacity: [1, 1, 0] });

const pulse: Pulse = {
  duration: 2000,
  easing: Easing.out(Easing.ease),
  circles: [
    { at: [0, 1], scale: [0.33, 0.33], opacity: [1, 1] },
    growing(1 - 0.54),
    growing(1 - 0.54 ** 2),
  ],
};

interface ZNKNewIndicatorProps
  extends Omit<ComponentProps<typeof PulsingDot>, 'color' | 'pulse' | 'circleTestID'> {
  color?: string;
}

/** Marks something new. */
export function ZNKNewIndicator({ color, ...rest }: ZNKNewIndicatorProps) {
  const { accentPrimary } = useTheme();
  return <PulsingDot {...rest} color={color ?? accentPrimary} pulse={pulse} />;
}
