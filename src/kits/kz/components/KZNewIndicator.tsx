import { Easing } from 'react-native';
import { type Pulse, PulsingDot } from '@/kits/common/motion/PulsingDot';
import { useKZTheme } from '../theme/useKZTheme';

const DURATION = 2600;

const pulse: Pulse = {
  duration: DURATION,
  easing: Easing.bezier(0, 0, 0.58, 1),
  circles: [
    { at: [0, 1], scale: [0.335, 0.335], opacity: [1, 1] },
    { at: [0, 1800 / DURATION, 1], scale: [0.335, 1, 1], opacity: [0.6, 0, 0] },
    { at: [0, 800 / DURATION, 1], scale: [0.335, 0.335, 1], opacity: [0.6, 0.6, 0] },
  ],
};

interface KZNewIndicatorProps {
  color?: string;
  /** Of each of the three circles. */
  testID?: string;
}

/** Marks something new. */
export function KZNewIndicator({ color, testID }: KZNewIndicatorProps) {
  const { KZStyleIconInkHighlightGreen } = useKZTheme().KZComponents;
  return (
    <PulsingDot color={color ?? KZStyleIconInkHighlightGreen} pulse={pulse} circleTestID={testID} />
  );
}
