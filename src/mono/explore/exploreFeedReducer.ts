import type { Action } from 'redux';
import type { ExploreFeedItem } from './exploreItems';
import type { FeedPage } from './usePagedFeed';

/** Where the store of the feed keeps it, and the phone with it. */
export const EXPLORE_FEED_PERSIST_STATE = 'ExploreFeedPersistState';

interface CachedPage extends FeedPage<ExploreFeedItem> {
  /** Whose it is. Earlier versions didn't say. It lies in the page, as two open feeds may each have kept one. */
  mark?: string;
}

interface ExploreFeedCache {
  /** One page, or none. */
  listByPage: CachedPage[];
}

/** The beginning of each tab as it was seen last, to be shown until there is an answer. */
export interface ExploreFeedCaches {
  forYouCache: ExploreFeedCache;
  trendingCache: ExploreFeedCache;
  followingCache: ExploreFeedCache;
}

export type FeedCacheName = keyof ExploreFeedCaches;

const UPDATE_CACHE = 'ExploreFeedUpdateCache';

export const updateCacheAction = (cacheName: FeedCacheName, page: CachedPage) => ({
  type: UPDATE_CACHE,
  cacheName,
  page,
});

const nothing: ExploreFeedCache = { listByPage: [] };
const initialState: ExploreFeedCaches = {
  forYouCache: nothing,
  trendingCache: nothing,
  followingCache: nothing,
};

export function exploreFeedReducer(
  state: ExploreFeedCaches = initialState,
  action?: Action,
): ExploreFeedCaches {
  if (action?.type !== UPDATE_CACHE) return state;
  const { cacheName, page } = action as ReturnType<typeof updateCacheAction>;
  return { ...state, [cacheName]: { listByPage: [page] } };
}
