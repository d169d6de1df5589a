import { type Animated, Easing } from 'react-native';

type Moving = Animated.Value | Animated.AnimatedInterpolation<number>;

interface Motion {
  opacity?: Moving;
  transform: ({ translateY: Moving } | { scale: Moving })[];
}

/** What the content looks like on its way from 0, gone, to 1, in place. */
type Look = (progress: Animated.Value, windowHeight: number) => Motion;

const fade: Look = (progress) => ({ opacity: progress, transform: [] });

const slide =
  (side: 1 | -1): Look =>
  (progress, windowHeight) => {
    const outputRange = [side * windowHeight, 0];
    return {
      transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange }) }],
    };
  };

const grow: Look = (progress) => ({
  opacity: progress.interpolate({
    inputRange: [0, 0.5],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  }),
  transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1] }) }],
});

const arriving = Easing.out(Easing.cubic);
const leaving = Easing.in(Easing.cubic);
const overshoot = Easing.back(2);

/** The ways into and out of the screen. The direction is the one in which the content moves. */
export const modalAnimations = {
  fadeIn: { look: fade, easing: arriving },
  fadeOut: { look: fade, easing: leaving },
  slideInUp: { look: slide(1), easing: arriving },
  slideOutDown: { look: slide(1), easing: leaving },
  slideInDown: { look: slide(-1), easing: arriving },
  slideOutUp: { look: slide(-1), easing: leaving },
  bounceIn: { look: grow, easing: Easing.out(overshoot) },
  bounceOut: { look: grow, easing: Easing.in(overshoot) },
};

export type ModalAnimationName = keyof typeof modalAnimations;
