import type { ExploreFeedItem, ExploreMerchandising, TopicFilter } from './exploreItems';
import { exploreRequest } from './exploreRequest';
import type { FeedAnswer } from './usePagedFeed';

export interface FeedRequest {
  /** Where the feed goes on; `null` for its first page. */
  cursor: string | null;
  latitude?: number;
  longitude?: number;
  topics?: TopicFilter[];
  recommendationId?: string | null;
}

export interface RecommendedUser {
  username: string;
  bioData?: string;
  /** Begins with a slash. */
  profileLink?: string;
  profilePicture?: string;
  /** A badge beside the picture. */
  userIcon?: string;
}

export interface FollowRecommendation {
  title?: string;
  subtitle?: string;
  /** False: the people are shown at once. */
  expand?: boolean;
  recommendedUsers?: RecommendedUser[];
}

export interface ExploreFeedResponse extends FeedAnswer {
  feedItems?: ExploreFeedItem[];
  trendingItems?: ExploreFeedItem[];
  followingItems?: ExploreFeedItem[];
  /** How many people the traveller follows. */
  followingCount?: number;
  followingRecommendation?: FollowRecommendation;
  merchandising?: ExploreMerchandising;
}

/** `topics` for the traveller's own feed, `filters` for what others look at. */
export interface TopicFilterListResponse {
  topics?: TopicFilter[];
  filters?: TopicFilter[];
}

export interface FollowResult {
  status?: 'SUCCESS' | (string & {});
  /** For the traveller, also when it failed. */
  message?: string;
}

const valuesOf = (topics: TopicFilter[] = []) => topics.map(({ value }) => value);

const postFeed = exploreRequest<ExploreFeedResponse>('/v2/explore/feeds');
const postTrendingFeed = exploreRequest<ExploreFeedResponse>('/v2/explore/trending/feeds');

export const fetchExploreFeedItemApi = (request: FeedRequest) =>
  postFeed({ ...request, topics: valuesOf(request.topics) });

export const fetchExploreFeedTrendingApi = (request: FeedRequest) =>
  postTrendingFeed({ ...request, filters: valuesOf(request.topics) });

export const fetchExploreFeedFollowingApi = exploreRequest<ExploreFeedResponse, FeedRequest>(
  '/v2/explore/following/feeds',
);

const postTopics = exploreRequest<TopicFilterListResponse>('/v2/explore/topics');
const postTrendingFilters = exploreRequest<TopicFilterListResponse>('/v2/explore/trending/filters');

export const fetchExploreFeedFilterApi = () => postTopics({});
export const fetchExploreFeedTrendingFilterApi = () => postTrendingFilters({});

interface FollowRequest {
  username: string;
}

const follow = { service: 'follow', tellsRefusals: true } as const;

export const followUser = exploreRequest<FollowResult, FollowRequest>(
  '/v2/user-social/follow',
  follow,
);
export const unfollowUser = exploreRequest<FollowResult, FollowRequest>(
  '/v2/user-social/unfollow',
  follow,
);
