import { StyleSheet, View } from 'react-native';
import { ZNKLoadingIndicator } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ExploreMerchandising } from '../exploreItems';
import { MerchandisingBanner } from './MerchandisingBanner';
import { TopicFilterBar, type TopicFilterBarProps } from './TopicFilterBar';

interface ExploreFeedListHeaderProps extends Omit<TopicFilterBarProps, 'onViewableItemsChanged'> {
  onFilterViewableChanged: TopicFilterBarProps['onViewableItemsChanged'];
  merchandising?: ExploreMerchandising;
  isLoading: boolean;
}

/** Stands above the posts of a feed. */
export const ExploreFeedListHeader = ({
  merchandising,
  onFilterViewableChanged,
  isLoading,
  ...topics
}: ExploreFeedListHeaderProps) => (
  <View style={styles.header}>
    {merchandising && <MerchandisingBanner {...merchandising} />}
    <TopicFilterBar {...topics} onViewableItemsChanged={onFilterViewableChanged} />
    {isLoading && <ZNKLoadingIndicator color={color.uiBluePrimary} style={styles.dots} />}
  </View>
);

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  header: { marginBottom: spacing.xxs },
  dots: { alignSelf: 'center', marginTop: spacing.m },
});
