import { Animated, Easing } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { R } from '../theme/R';

const easing = Easing.out(Easing.cubic);

/** How far the chevron of something that opens has turned. */
export const useChevronTurn = (isOpen = false) =>
  useAnimatedTowards(isOpen ? 1 : 0, { duration: R.animation.timing.instant, easing });

/** Points down at what is closed, and up when it is open. */
export function TurningChevron({ turn, ...picture }: PictureProps & { turn: Animated.Value }) {
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <ChevronDownIcon {...picture} />
    </Animated.View>
  );
}
