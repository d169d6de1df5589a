import { Backdrop } from '@/kits/common/overlay/Backdrop';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { easingOf } from '../theme/easingOf';
import { useKZTheme } from '../theme/useKZTheme';

interface KZBackdropProps {
  visible: boolean;
  /** Whether a press calls `onDismiss`. */
  dismissible?: boolean;
  /** Has to make the backdrop invisible. */
  onDismiss?: () => void;
  opacity?: number;
  testID?: string;
}

/** Dims what lies behind a popup or a tray, and fades with it. */
export function KZBackdrop({
  visible,
  dismissible = true,
  onDismiss,
  opacity = 0.6,
  testID,
}: KZBackdropProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { duration, transition } = KZPrimitives.KZAnimation;
  const presence = useAnimatedTowards(visible ? 1 : 0, {
    from: 0,
    duration: visible ? duration.moderate : duration.quick,
    easing: easingOf(transition.easeInOut),
  });
  return (
    <Backdrop
      testID={testID && `${testID}-overlay`}
      color={KZComponents.KZStyleOverlaysScrim}
      opacity={presence.interpolate({ inputRange: [0, 1], outputRange: [0, opacity] })}
      onPress={dismissible ? onDismiss : undefined}
    />
  );
}
