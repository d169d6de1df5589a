import { Ring } from '@/kits/common/press/Ring';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';

export const RING_FOCUSED = -1;
export const RING_AT_REST = 0;
export const RING_HOVERED = 1;

export type RingState = typeof RING_FOCUSED | typeof RING_AT_REST | typeof RING_HOVERED;

interface SelectionRingProps {
  state: RingState;
  restingColor: string;
  borderRadius: number;
}

/** The frame around the mark of a checkbox or a radio button. */
export function SelectionRing({ state, restingColor, borderRadius }: SelectionRingProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const position = useAnimatedTowards(state, { duration: useKZDetails().timings.selection });
  return (
    <Ring
      offset={3}
      // It lies within what is pressed. Android's screen reader would find nothing under it.
      pointerEvents="auto"
      style={{
        borderRadius,
        borderWidth: KZPrimitives.KZStroke.md,
        borderColor: position.interpolate({
          inputRange: [RING_FOCUSED, RING_AT_REST, RING_HOVERED],
          outputRange: [
            KZComponents.KZStyleLineBordercolorFocus,
            restingColor,
            KZComponents.KZUiControlBordercolorRadioCheckboxLineOff,
          ],
        }),
      }}
    />
  );
}
