/*
 * Draws still boxes in the outline of content that has yet to arrive. The caller sets only the
 * height; `box` clips what goes past it, and each bar or card is a `Skeleton` sized by its own
 * props.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Shimmer } from '@/kits/common/motion/Shimmer';
import { R } from '@/kits/znk';

interface SkeletonProps extends Pick<ViewStyle, 'width' | 'height' | 'borderRadius'> {
  isShining?: boolean;
}

/**
 * The size props come after the base style in the array, so they win where both set a key.
 */
const Skeleton = ({ isShining = false, ...box }: SkeletonProps) => (
  <View style={[styles.skeleton, box]}>
    {isShining && <Shimmer color={R.color.uiLightPrimary} />}
  </View>
);

/** A title, a subtitle and two cards, of which the second one leads out of the screen. */
export const SelfRenderPlaceholder = ({ height }: { height: number }) => (
  <View style={[styles.box, { height }]}>
    <Skeleton width="100%" height={16} borderRadius={2} isShining />
    <Skeleton width="50%" height={16} borderRadius={2} isShining />
    <View style={styles.row}>
      <Skeleton width="75%" height={122} borderRadius={6} />
      <Skeleton width="75%" height={122} borderRadius={6} />
    </View>
  </View>
);

/**
 * With `flexShrink: 0` the cards keep their 75%: in a row 300 wide they take 225 + 16 + 225 = 466,
 * and `box` cuts off the rest.
 */
const styles = StyleSheet.create({
  box: { padding: 16, gap: 16, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 16 },
  skeleton: { flexShrink: 0, overflow: 'hidden', backgroundColor: R.color.uiLightNeutral },
});
