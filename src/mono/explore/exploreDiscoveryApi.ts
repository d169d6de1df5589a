import type {
  DiscoverySectionInfo,
  ExploreFeedItem,
  ExploreMerchandising,
  HashtagHeaderInfo,
} from './exploreItems';
import { exploreRequest } from './exploreRequest';
import type { FeedAnswer } from './usePagedFeed';

export interface DiscoveryListResponse extends FeedAnswer {
  trendingItems?: DiscoverySectionInfo[];
  title?: string;
  /** Milliseconds since 1970, or a date as text. */
  updatedTime?: number | string;
  merchandising?: ExploreMerchandising;
}

export interface HashtagContentResponse extends FeedAnswer {
  discoveryItems?: ExploreFeedItem[];
}

export interface InterestItem {
  id: string;
  topicId: string;
  title?: string;
  subtitle?: string;
  deeplink?: string;
  /** Given to it when it arrives. */
  uniqueId?: string;
}

export interface InterestListResponse extends FeedAnswer {
  interestItems?: InterestItem[];
  pageDescription?: string;
}

/** Names a hashtag or a place, with whatever else the link to its page held. */
export type TopicQuery = Record<string, string | undefined>;

interface ContentRequest extends Record<string, unknown> {
  cursor: string | null;
  topics?: [];
}

interface InterestRequest {
  topicId?: string;
  metadata?: Record<string, unknown>;
}

export const fetchDiscoveryList = exploreRequest<DiscoveryListResponse, { cursor: string | null }>(
  '/v2/explore/discovery/list',
);
export const fetchHashtagHeaderInfoApi = exploreRequest<HashtagHeaderInfo, TopicQuery>(
  '/v2/explore/discovery/detail/header-info',
);
export const fetchHashtagRecentContent = exploreRequest<HashtagContentResponse, ContentRequest>(
  '/v2/explore/discovery/detail/recent-contents',
);
export const fetchHashtagTopContent = exploreRequest<HashtagContentResponse, ContentRequest>(
  '/v2/explore/discovery/detail/top-contents',
);
export const fetchCustomizePreferenceList = exploreRequest<
  InterestListResponse,
  { cursor: string | null }
>('/v2/explore/interest/list');
export const addToInterest = exploreRequest<object, InterestRequest>('/v2/explore/interest/add');
export const removeFromInterest = exploreRequest<object, InterestRequest>(
  '/v2/explore/interest/remove',
);
