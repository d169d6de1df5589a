import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExplorePageTracker } from '@/article-kit/ExplorePageTracker';
import { LogEventName, trackStoryFeedPage } from '@/article-kit/explorePageTracking';
import { ZNKButton } from '@/kits/znk';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { HashtagErrorView } from '../components/HashtagErrorView';
import { TwoColumnMasonryList } from '../components/TwoColumnMasonryList';
import { ExploreStoryFeedHeader } from './ExploreStoryFeedHeader';
import { ExploreStoryFeedItem } from './ExploreStoryFeedItem';
import { type ExploreStoryItem, useExploreStoryFeed } from './useExploreStoryFeed';

function StoryFeedScreen({ navigation }: NavigationProps) {
  const feed = useExploreStoryFeed();
  const { list, isLoading, isFailedFetchFeeds, pageData } = feed;
  const entryPoint = navigation.getParam('url', '');

  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit, whatever changes
  useEffect(
    () =>
      ExplorePageTracker.track(
        trackStoryFeedPage({
          eventName: LogEventName.EXPLORE_VISIT,
          eventItem: 'EXPLORE_VISIT',
          entryPoint,
        }),
      ),
    [],
  );

  if (isFailedFetchFeeds && !isLoading && list.length === 0) {
    return <HashtagErrorView onPress={feed.refetch} />;
  }
  return (
    <TwoColumnMasonryList
      data={list}
      renderItem={renderStory}
      isLoading={isLoading}
      onEndReached={feed.fetchNextPage}
      ListHeaderComponent={pageData && <ExploreStoryFeedHeader {...pageData} />}
      ListFooterComponent={
        isFailedFetchFeeds && !isLoading ? (
          <View style={styles.retry}>
            <ZNKButton smartKey="hashtag_lp_retry_button_text" onPress={feed.retry} />
          </View>
        ) : null
      }
    />
  );
}

StoryFeedScreen.navigationOptions = { title: 'Quorvanta Explore' };

/** Stories of travellers as pictures in two columns. */
export const ExploreStoryFeedScreen = wrapScreen(StoryFeedScreen);

const trackStory = ({ id, deeplink }: ExploreStoryItem) =>
  ExplorePageTracker.track(
    trackStoryFeedPage({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'CLICK_STORY_FEED_ITEM',
      articleId: id,
      articleUrl: deeplink,
    }),
  );

const renderStory = (story: ExploreStoryItem, index: number) => (
  <ExploreStoryFeedItem key={`${story.id}-${index}`} item={story} onItemPressed={trackStory} />
);

const styles = StyleSheet.create({ retry: { alignItems: 'center' } });
