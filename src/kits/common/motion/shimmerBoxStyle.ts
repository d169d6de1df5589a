import { StyleSheet } from 'react-native';

export const SHADE_COLOR = '#354148';
export const SHADE_OPACITY = 0.15;
export const SWEEP_DURATION = 1500;

/** Both kits' placeholders have this ground and this room before their neighbour. */
export const { shimmerBoxStyle } = StyleSheet.create({
  shimmerBoxStyle: {
    overflow: 'hidden',
    marginRight: 8,
    borderRadius: 6,
    backgroundColor: '#F7F9FA',
  },
});
