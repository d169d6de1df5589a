import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { easingOf } from '../theme/easingOf';
import { useKZTheme } from '../theme/useKZTheme';

/**
 * The size of a mark that bounces in and out, in `time` milliseconds. The curve follows the value of its control.
 */
export function useMarkScale(isShown: boolean, value: boolean, time?: number) {
  const { duration, transition } = useKZTheme().KZPrimitives.KZAnimation;
  const scale = useAnimatedTowards(isShown ? 1 : 0, {
    duration: time ?? duration.instant,
    easing: easingOf(value ? transition.easeOutBounce : transition.easeInBounce),
    from: 0,
  });
  return { transform: [{ scale }] };
}
