import { useCallback, useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { ExploreFeedLoadingView } from '../components/ExploreFeedLoadingView';
import { ExploreLoginPrompt } from '../components/ExploreLoginPrompt';
import { HashtagErrorView } from '../components/HashtagErrorView';
import { MerchandisingBanner } from '../components/MerchandisingBanner';
import type { DiscoveryListResponse } from '../exploreDiscoveryApi';
import type { DiscoverySectionInfo } from '../exploreItems';
import { HashtagDiscoveryTracker, hashtagDiscoveryEvents } from '../hashtagDiscoveryTracking';
import { useHashtagDiscoveryFeed } from '../useDiscoveryFeeds';
import { BackToTopList } from './BackToTopList';
import { DiscoverySectionView } from './DiscoverySectionView';
import { useSeenSections } from './useSeenSections';

interface HashtagDiscoveryPageProps {
  /** Others see the first page only. */
  isLoggedIn: boolean;
  /** Told what the backend calls the list, and when it was put together. */
  onRequestFinished?: (
    updatedTime: NonNullable<DiscoveryListResponse['updatedTime']>,
    title: string,
  ) => void;
}

/** Hashtags to discover, each with some of its posts. */
export function HashtagDiscoveryPage({ isLoggedIn, onRequestFinished }: HashtagDiscoveryPageProps) {
  const feed = useHashtagDiscoveryFeed();
  const { list, cursor, isLoading, isFailedFetchFeeds, pageData, refetch } = feed;
  const { title, updatedTime, merchandising } = pageData ?? {};
  const noteSection = useSeenSections();
  const renderSection = useCallback(
    ({ item, index }: { item: DiscoverySectionInfo; index: number }) => (
      <DiscoverySectionView section={item} index={index} onVisibilityChange={noteSection} />
    ),
    [noteSection],
  );

  const tellTitle = useEffectEvent((time: number | string, name: string) =>
    onRequestFinished?.(time, name),
  );
  useEffect(() => {
    if (updatedTime && title) tellTitle(updatedTime, title);
  }, [updatedTime, title]);

  if (isLoading && !cursor) return <ExploreFeedLoadingView />;
  if (isFailedFetchFeeds) return <HashtagErrorView onPress={refetch} />;

  const refresh = () => {
    HashtagDiscoveryTracker.track(hashtagDiscoveryEvents.hashtagDiscoveryEventPullToRefresh());
    refetch();
  };
  return (
    <BackToTopList
      data={list}
      keyExtractor={getKey}
      renderItem={renderSection}
      onEndReached={isLoggedIn ? feed.fetchNextPage : undefined}
      onRefresh={refresh}
      ListHeaderComponent={
        merchandising && (
          <View style={styles.banner}>
            <MerchandisingBanner
              storefront={merchandising.storefront}
              pageName={merchandising.pageName}
            />
          </View>
        )
      }
      ListFooterComponent={
        isLoading ? (
          <ActivityIndicator size="small" color={color.uiDarkSecondary} style={styles.indicator} />
        ) : (
          <View style={styles.end}>
            <ExploreLoginPrompt isLoggedIn={isLoggedIn} />
          </View>
        )
      }
      contentContainerStyle={styles.content}
    />
  );
}

/** Two sections may have the same title. */
const getKey = ({ title }: DiscoverySectionInfo, index: number) => `${title}-${index}`;

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  content: { paddingBottom: spacing.xl },
  banner: { marginBottom: spacing.xxs },
  indicator: { marginTop: spacing.m, marginBottom: spacing.l },
  end: { paddingBottom: spacing.l },
});
