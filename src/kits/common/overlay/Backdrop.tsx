import { Animated, Pressable, StyleSheet } from 'react-native';

interface BackdropProps {
  color: string;
  opacity: Animated.Value | Animated.AnimatedInterpolation<number>;
  onPress?: () => void;
  testID?: string;
}

/** Dims what lies behind an overlay. A screen reader passes it by: it has the overlay's own way out. */
export function Backdrop({ color, opacity, onPress, testID }: BackdropProps) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={testID}
      style={StyleSheet.absoluteFill}
      onPress={onPress}
    >
      <Animated.View style={[styles.dim, { backgroundColor: color, opacity }]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ dim: { flex: 1 } });
