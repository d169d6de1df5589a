import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** Stands where the claims are still loading. */
export const ClaimCardShimmer = () => (
  <ZNKCardView style={styles.card}>
    <View style={styles.header}>
      <ShimmerBox width={20} height={20} borderRadius={radius} />
      <ShimmerBox width={154} height={16} borderRadius={radius} />
    </View>
    <ShimmerBox width={127} height={16} borderRadius={radius} />
    <ShimmerBox width="83%" height={20} borderRadius={radius} />
    <ShimmerBox width={180} height={20} borderRadius={radius} />
    <ShimmerBox width={83} height={24} borderRadius={12} />
    <ShimmerBox width={200} height={16} borderRadius={radius} />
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
