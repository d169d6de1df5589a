import {
  fetchHashtagRecentContent,
  fetchHashtagTopContent,
  type HashtagContentResponse,
  type TopicQuery,
} from './exploreDiscoveryApi';
import type { ExploreFeedItem } from './exploreItems';
import { usePagedFeed } from './usePagedFeed';

const requests = { top: fetchHashtagTopContent, recent: fetchHashtagRecentContent };

export type HashtagContentOrder = keyof typeof requests;

/** The posts of the hashtag or the place that `query` names. Nothing is asked without it. */
export const useHashtagContentFeed = (order: HashtagContentOrder, query: TopicQuery | undefined) =>
  usePagedFeed<HashtagContentResponse, ExploreFeedItem>({
    queryKey: ['explore-content', order, query],
    enabled: query !== undefined,
    // The link may have a cursor, too. The list's own leads on.
    fetchPage: ({ cursor }) => requests[order]({ topics: [], ...query, cursor }),
    getItems: ({ discoveryItems }) => discoveryItems,
  });
