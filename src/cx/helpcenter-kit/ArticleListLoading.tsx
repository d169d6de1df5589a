import { StyleSheet, View } from 'react-native';
import { KZSkeletonLoader } from '@/kits/kz';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { articleListStyles } from './ArticleList';

/** Stands where the articles are still loading. */
export const ArticleListLoading = () => (
  <View style={[articleListStyles.frame, styles.raised]}>
    <ZNKCardView style={styles.card}>
      <Bar />
      <Bar />
      <Bar />
    </ZNKCardView>
  </View>
);

const Bar = () => <KZSkeletonLoader height={16} style={styles.bar} />;

const { spacing } = appResources;

const styles = StyleSheet.create({
  raised: { top: -spacing.m },
  card: { gap: spacing.m, paddingHorizontal: spacing.m, paddingVertical: spacing.l + spacing.m },
  bar: { borderRadius: 2 },
});
