import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';

interface RingProps extends ComponentProps<typeof Animated.View> {
  /** How far the ring reaches beyond the control on every side. */
  offset: number;
}

/**
 * Shows around a control that it is pressed, hovered or focused: filled and drawn first, or a frame drawn last.
 * Takes no touches.
 */
export function Ring({ offset, style, ...rest }: RingProps) {
  const reach = -offset;
  return (
    <Animated.View
      pointerEvents="none"
      {...rest}
      style={[styles.ring, { top: reach, right: reach, bottom: reach, left: reach }, style]}
    />
  );
}

const styles = StyleSheet.create({ ring: { position: 'absolute' } });
