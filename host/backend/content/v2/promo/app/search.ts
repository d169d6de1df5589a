import { pageOf, sample } from '@host/sample';
import type { PromoSearchFilter } from '@/promo/search/promoSearchQueries';
import type { Pagination, PromoListPage } from '@/promo/shared/usePromoPages';
import { toListItem } from '../../../promoProducts';
import { findPromotions } from '../../../promotions';

interface PromoSearch {
  data: PromoSearchFilter & { pagination: Pagination };
  answer: PromoListPage;
}

export default sample<PromoSearch>(({ data: { keyword, filter, pagination } }) => {
  const found = findPromotions(keyword).filter(
    ({ product }) => filter.length === 0 || filter.includes(product),
  );
  return {
    items: pageOf(found, pagination.page, pagination.limit).map(toListItem),
    totalItem: found.length,
  };
});
