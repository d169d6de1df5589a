import { Ring } from '@/kits/common/press/Ring';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useHasBeen } from '@/kits/common/press/useHasBeen';
import { useKZTheme } from '../theme/useKZTheme';

const positions = { pressed: -1, idle: 0, focused: 1 };

export type PressState = keyof typeof positions;

interface PressRingProps {
  state: PressState;
  /** How far the ring reaches beyond the button. */
  offset: number;
}

/** Shows around a pill that it is pressed or focused. Drawn before the pill, which covers its middle. */
export const PressRing = (props: PressRingProps) =>
  useHasBeen(props.state !== 'idle') ? <MovingRing {...props} /> : null;

function MovingRing({ state, offset }: PressRingProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const position = useAnimatedTowards(positions[state], {
    duration: KZPrimitives.KZAnimation.duration.quick,
    from: positions.idle,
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
