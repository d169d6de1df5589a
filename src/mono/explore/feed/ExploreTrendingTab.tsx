import { useQuery } from '@tanstack/react-query';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { ExploreFeedList } from '../components/ExploreFeedList';
import { HashtagDiscoveryPage } from '../discovery/HashtagDiscoveryPage';
import { fetchExploreFeedTrendingApi, fetchExploreFeedTrendingFilterApi } from '../exploreFeedApi';
import type { FeedTabProps } from './FeedTabProps';
import { useTopicFeed } from './useTopicFeed';

const FC_TRENDING_HASHTAG = 'explore-trending-hashtag';

/** What others look at: their posts, or the hashtags of the day where a remote setting wants them. */
export function ExploreTrendingTab({ ref, isLoggedIn, deeplinkFilter }: FeedTabProps) {
  const { data: hashtags, isPending } = useQuery({
    queryKey: [FC_TRENDING_HASHTAG],
    queryFn: async () => (await featureControlService.getFeature(FC_TRENDING_HASHTAG)) ?? null,
    retry: false,
  });
  const topicFeed = useTopicFeed({
    fetchFeed: fetchExploreFeedTrendingApi,
    itemKey: 'trendingItems',
    cacheName: 'trendingCache',
    enabled: !isPending && !hashtags?.enabled,
    fetchFilters: fetchExploreFeedTrendingFilterApi,
    featureName: 'explore-trends-now-button',
    isLoggedIn,
    deeplinkFilter,
  });
  if (hashtags?.enabled) return <HashtagDiscoveryPage isLoggedIn={isLoggedIn} />;
  return <ExploreFeedList ref={ref} isLoggedIn={isLoggedIn} {...topicFeed} />;
}
