import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** Stands where the policies are still loading. */
export const PolicyCardShimmer = () => (
  <ZNKCardView style={styles.card}>
    <View style={styles.header}>
      <ShimmerBox width={24} height={24} borderRadius={radius} />
      <ShimmerBox width={154} height={16} borderRadius={radius} />
    </View>
    <ShimmerBox width={127} height={24} borderRadius={radius} />
    <ShimmerBox width={180} height={16} borderRadius={radius} />
    <ShimmerBox width="83%" height={16} borderRadius={radius} />
    <ShimmerBox width="83%" height={16} borderRadius={radius} />
    <ShimmerBox width={213} height={24} borderRadius={radius} />
  </ZNKCardView>
);

const { border, spacing } = appResources;
const radius = border.radius.default;

const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    marginHorizontal: spacing.m,
    marginTop: spacing.s,
    padding: spacing.m,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
