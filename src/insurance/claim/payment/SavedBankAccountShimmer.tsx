import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { appResources } from '@/kits/znk/theme/appResources';

/** Stands where the accounts of earlier claims are still loading. */
export const SavedBankAccountShimmer = () => (
  <View style={styles.row}>
    <ShimmerBox width={20} height={20} borderRadius={10} />
    <View style={styles.lines}>
      <ShimmerBox width={120} height={20} borderRadius={4} />
      <ShimmerBox width={160} height={16} borderRadius={4} />
      <ShimmerBox width={96} height={16} borderRadius={4} />
    </View>
    <ShimmerBox width={24} height={24} borderRadius={4} />
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.s },
  lines: { flex: 1, gap: spacing.xs },
});
