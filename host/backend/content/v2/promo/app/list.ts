import { pageOf, sample } from '@host/sample';
import type { PromoCategoryFilter } from '@/promo/category/promoCategoryQueries';
import type { Pagination, PromoListPage } from '@/promo/shared/usePromoPages';
import { toListItem } from '../../../promoProducts';
import { listPromotions, type Promotion } from '../../../promotions';

interface CategoryList {
  data: PromoCategoryFilter & { pagination: Pagination };
  answer: PromoListPage;
}

const minimumOf = ({ minTransaction }: Promotion) => minTransaction?.value ?? 0;

const orders: Record<string, (one: Promotion, other: Promotion) => number> = {
  ENDING_SOON: (one, other) => (one.endTime ?? '9').localeCompare(other.endTime ?? '9'),
  LOWEST_MINIMUM: (one, other) => minimumOf(one) - minimumOf(other),
};

/** No promotion goes together with anything else. */
const filters: Record<string, (promotion: Promotion) => boolean> = {
  NO_MINIMUM: (promotion) => minimumOf(promotion) === 0,
  UP_TO_500: (promotion) => minimumOf(promotion) <= 500_000,
};

export default sample<CategoryList>(({ data }) => {
  const { category, subcategory, sort, filter, pagination } = data;
  const found = listPromotions()
    .filter(({ product }) => category.includes(product))
    .filter(({ region }) => !subcategory || region === subcategory)
    .filter((promotion) => filter.every((name) => filters[name]?.(promotion)))
    .sort(orders[sort]);
  return {
    items: pageOf(found, pagination.page, pagination.limit).map(toListItem),
    totalItem: found.length,
  };
});
