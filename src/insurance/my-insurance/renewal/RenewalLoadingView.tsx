import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** Stands where a review is still loading. */
export const RenewalLoadingView = () => (
  <View style={styles.page}>
    <View style={styles.block}>
      <View style={styles.start}>
        <ShimmerBox width={24} height={24} borderRadius={radius} />
        <ShimmerBox width={154} height={16} borderRadius={radius} />
      </View>
      <ShimmerBox width={180} height={24} borderRadius={radius} />
      <Pair width={127} height={24} />
      <View style={styles.divider} />
      <Pair />
      <Pair />
    </View>
    <ZNKCardView style={[styles.block, styles.card]}>
      <Pair />
      <ShimmerBox width={180} height={24} borderRadius={radius} />
      <View style={styles.divider} />
      <Pair />
      <Pair />
    </ZNKCardView>
    <View style={styles.block}>
      <Pair />
      <Pair />
    </View>
  </View>
);

/** A box at each end of a row. */
const Pair = ({ width = 120, height = 16 }) => (
  <View style={styles.pair}>
    <ShimmerBox width={width} height={height} borderRadius={radius} />
    <ShimmerBox width={width} height={height} borderRadius={radius} />
  </View>
);

const { border, color, spacing } = appResources;
const radius = border.radius.default;

const styles = StyleSheet.create({
  page: { flex: 1, gap: 2 * spacing.m, backgroundColor: color.uiLightStain },
  block: { gap: spacing.m, padding: spacing.m, backgroundColor: color.uiLightPrimary },
  card: { marginHorizontal: spacing.m },
  start: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  pair: { flexDirection: 'row', justifyContent: 'space-between' },
  divider: { height: border.width.thin, backgroundColor: color.borderSubtle },
});
