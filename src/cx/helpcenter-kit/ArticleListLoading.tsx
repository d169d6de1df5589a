import { StyleSheet, View } from 'react-native';
import { KZSkeletonLoader } from '@/kits/kz';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { articleListStyles } from './ArticleList';

const { spacing } = appResources;
const BAR_HEIGHT = 16;
const BAR_INTERVAL = BAR_HEIGHT + spacing.m;
const CARD_PADDING = spacing.l + spacing.m;
/** For three bars. */
const USUAL_HEIGHT = 3 * BAR_INTERVAL + 2 * CARD_PADDING;

/** Stands where the articles are still loading, in a room of this height. */
export const ArticleListLoading = ({ height = USUAL_HEIGHT }: { height?: number }) => (
  <View style={[articleListStyles.frame, styles.raised]}>
    <ZNKCardView style={styles.card}>
      {Array.from(
        { length: Math.floor((height - 2 * CARD_PADDING) / BAR_INTERVAL) },
        (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all bars are alike.
          <KZSkeletonLoader key={place} height={BAR_HEIGHT} style={styles.bar} />
        ),
      )}
    </ZNKCardView>
  </View>
);

const styles = StyleSheet.create({
  raised: { top: -spacing.m },
  card: { gap: spacing.m, paddingHorizontal: spacing.m, paddingVertical: CARD_PADDING },
  bar: { borderRadius: 2 },
});
