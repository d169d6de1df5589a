import { recentList } from '@/shared/store/recentList';
import type { MinimumTransaction, PromoTime } from './promoUtils';

/** A promotion as somebody saw it last. */
export interface RecentlyViewedPromo {
  promoId: string;
  imageUrl?: string;
  promoPeriod?: { startDate?: PromoTime; endDate?: PromoTime };
  minimumTransaction?: MinimumTransaction;
  /** Opens it. */
  urlPath?: string;
}

const ASYNC_STORAGE_KEYS = {
  RECENTLY_VIEWED: 'PROMO_ASYNC_STORAGE_RECENTLY_VIEWED',
  RECENT_SEARCH_QUERY: 'PROMO_ASYNC_STORAGE_RECENT_SEARCH_QUERY',
};

const LIMIT = 5;

export const recentlyViewed = recentList<RecentlyViewedPromo>({
  key: ASYNC_STORAGE_KEYS.RECENTLY_VIEWED,
  limit: LIMIT,
  identify: ({ promoId }) => promoId,
});

/** Compared exactly, as they were typed. */
export const recentSearches = recentList<string>({
  key: ASYNC_STORAGE_KEYS.RECENT_SEARCH_QUERY,
  limit: LIMIT,
});
