import { ExploreFeedList } from '../components/ExploreFeedList';
import { fetchExploreFeedFollowingApi } from '../exploreFeedApi';
import { FOLLOWING_TAB } from '../exploreFeedConstants';
import { useExploreFeed } from '../useExploreFeed';
import type { FeedTabProps } from './FeedTabProps';
import { FollowRecommendationList } from './FollowRecommendationList';

/** Posts of those whom the traveller follows, and others to follow. */
export function ExploreFollowingTab({ ref, isLoggedIn }: FeedTabProps) {
  const feed = useExploreFeed({
    fetchFeed: fetchExploreFeedFollowingApi,
    itemKey: 'followingItems',
    cacheName: 'followingCache',
    isLoggedIn,
  });
  return (
    <ExploreFeedList
      ref={ref}
      isLoggedIn={isLoggedIn}
      feed={feed}
      type={FOLLOWING_TAB}
      Recommendations={FollowRecommendationList}
    />
  );
}
