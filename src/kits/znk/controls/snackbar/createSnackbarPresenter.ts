import { Animated, Easing } from 'react-native';
import { R } from '../../theme/R';
import { type SnackbarLookProps, VARIANT } from './snackbarVariants';

const DEFAULT_DURATION = 2500;

export interface SnackbarOptions extends SnackbarLookProps {
  message?: string;
  title?: string;
  actionText?: string;
  actionOnPress?: () => void;
  /** Whether a press of the action closes the bar. */
  isClosedOnPress?: boolean;
  /** How long the bar stays, in milliseconds; 0 keeps it. */
  duration?: number;
  position?: 'top' | 'bottom';
  /** The distance from that edge. */
  offset?: number;
  version?: 1 | 2;
  onClose?: (reason: SnackbarCloseReason) => void;
}

export type SnackbarCloseReason = 'timeout' | 'onPress';

export interface SnackbarHandle {
  show: (options: SnackbarOptions) => void;
}

const withDefaults = ({
  message = '',
  variant = VARIANT.POSITIVE,
  isClosedOnPress = true,
  position,
  offset,
  version = 2,
  ...options
}: Omit<SnackbarOptions, 'duration'>) => ({
  ...options,
  message,
  variant,
  isClosedOnPress,
  position: position || 'bottom',
  offset: typeof offset === 'number' ? offset || 0 : 0,
  version,
});

export type SnackbarBar = ReturnType<typeof withDefaults>;

/**
 * Moves one bar at a time in and out of a container. The container attaches itself with the function that
 * draws a bar; once it is detached, a handle that somebody still holds keeps nothing of it alive.
 */
export function createSnackbarPresenter() {
  /** From 0, beyond the edge, to 1, in place. */
  const progress = new Animated.Value(0);
  let draw: ((bar?: SnackbarBar) => void) | undefined;
  let shown: SnackbarBar | undefined;
  let isClosing = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const slide = (toValue: number) =>
    Animated.timing(progress, {
      toValue,
      duration: R.animation.timing.instant,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });

  function close(reason: SnackbarCloseReason) {
    clearTimeout(timer);
    if (isClosing) return;
    isClosing = true;
    const onClose = shown?.onClose;
    slide(0).start(({ finished }) => {
      if (finished) {
        shown = undefined;
        draw?.();
      }
      onClose?.(reason);
    });
  }

  return {
    progress,

    show({ duration, ...options }: SnackbarOptions) {
      if (!draw) return;
      clearTimeout(timer);
      isClosing = false;
      shown = withDefaults(options);
      draw(shown);
      if (duration !== 0) {
        const isValid = typeof duration === 'number' && duration > 0;
        timer = setTimeout(close, isValid ? duration : DEFAULT_DURATION, 'timeout');
      }
      slide(1).start();
    },

    pressAction() {
      const pressed = shown;
      pressed?.actionOnPress?.();
      // The action may have put another bar in its place.
      if (pressed?.isClosedOnPress && pressed === shown) close('onPress');
    },

    attach(drawBar: (bar?: SnackbarBar) => void) {
      draw = drawBar;
      return () => {
        clearTimeout(timer);
        draw = undefined;
        shown = undefined;
        progress.stopAnimation();
      };
    },
  };
}
