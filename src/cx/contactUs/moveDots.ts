import { Animated } from 'react-native';

/** Moves the dot of the card in view to 1, and all others to 0. Returns what stops the movement. */
export function moveDots(dots: Animated.Value[], viewableItem?: number | null): () => void {
  const springs = dots.map((dot, index) =>
    Animated.spring(dot, {
      toValue: index === viewableItem ? 1 : 0,
      tension: 50,
      friction: 7,
      useNativeDriver: false,
    }),
  );
  const movement = Animated.parallel(springs);
  movement.start();
  return () => movement.stop();
}
