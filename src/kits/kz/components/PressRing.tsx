import { Ring } from '@/kits/common/press/Ring';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useKZTheme } from '../theme/useKZTheme';

const positions = { pressed: -1, idle: 0, focused: 1 };

export type PressState = keyof typeof positions;

interface PressRingProps {
  state: PressState;
  /** How far the ring reaches beyond the button. */
  offset: number;
}

/** Shows around a pill that it is pressed or focused. Drawn before the pill, which covers its middle. */
export function PressRing({ state, offset }: PressRingProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const position = useAnimatedTowards(positions[state], {
    duration: KZPrimitives.KZAnimation.duration.quick,
  });
  return (
    <Ring
      offset={offset}
      style={{
        borderRadius: KZComponents.KZUiButtonRadius,
        backgroundColor: position.interpolate({
          inputRange: [positions.pressed, positions.idle, positions.focused],
          outputRange: [
            KZComponents.KZStyleLineBordercolorActive,
            'transparent',
            KZComponents.KZStyleLineBordercolorFocus,
          ],
        }),
      }}
    />
  );
}
