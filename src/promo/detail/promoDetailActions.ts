import { demandContent } from '@/shared/queries/noContent';
import type { AppDispatch } from '@/shared/store/createAppStore';
import type { PromoDetailAnswer } from './promoDetail';

export const promoDetailActions = {
  FETCH_PROMO_DETAIL: 'PROMO-DETAIL/FETCH_PROMO_DETAIL',
} as const;

/** Asks for the page that a promotion's link shows. */
export const actionFetchPromoDetail = (url: string) => async (dispatch: AppDispatch) => {
  const { result } = await dispatch({
    type: promoDetailActions.FETCH_PROMO_DETAIL,
    fetch: ({ contentService }) =>
      contentService.fetch<PromoDetailAnswer>('POST', '/v2/promo/detail', { url }),
  });
  return demandContent(result.data);
};
