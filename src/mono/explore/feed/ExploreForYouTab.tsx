import { ExploreFeedList } from '../components/ExploreFeedList';
import { fetchExploreFeedFilterApi, fetchExploreFeedItemApi } from '../exploreFeedApi';
import type { FeedTabProps } from './FeedTabProps';
import { useTopicFeed } from './useTopicFeed';

/** Posts that fit the traveller. */
export function ExploreForYouTab({ deeplinkFilter, ...list }: FeedTabProps) {
  const topicFeed = useTopicFeed({
    fetchFeed: fetchExploreFeedItemApi,
    itemKey: 'feedItems',
    cacheName: 'forYouCache',
    fetchFilters: fetchExploreFeedFilterApi,
    featureName: 'explore-manage-interest-button',
    isLoggedIn: list.isLoggedIn,
    deeplinkFilter,
  });
  return <ExploreFeedList {...list} {...topicFeed} />;
}
