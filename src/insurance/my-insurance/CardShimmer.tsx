import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** A card that is still loading: its icon and title, over what the caller puts there. */
export const CardShimmer = ({ iconSize, children }: PropsWithChildren<{ iconSize: number }>) => (
  <ZNKCardView style={styles.card}>
    <View style={styles.header}>
      <ShimmerBox width={iconSize} height={iconSize} />
      <ShimmerBox width={154} height={16} />
    </View>
    {children}
  </ZNKCardView>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    marginHorizontal: spacing.m,
    marginTop: spacing.s,
    padding: spacing.m,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
