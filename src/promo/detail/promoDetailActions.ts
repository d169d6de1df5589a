import { storeRequest } from '@/shared/services/storeRequest';
import type { PromoDetailAnswer } from './promoDetail';

export const promoDetailActions = {
  FETCH_PROMO_DETAIL: 'PROMO-DETAIL/FETCH_PROMO_DETAIL',
} as const;

const fetchPromoDetail = storeRequest<{ url: string }, PromoDetailAnswer>(
  promoDetailActions.FETCH_PROMO_DETAIL,
  '/v2/promo/detail',
  'contentService',
);

/** Asks for the page that a promotion's link shows. */
export const actionFetchPromoDetail = (url: string) => fetchPromoDetail({ url });
