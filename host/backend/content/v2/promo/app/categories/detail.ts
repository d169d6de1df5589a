/*
 * Answers how the promotions of one product can be divided, sorted and filtered. It gives only the
 * choices with their labels and values, not the promotions themselves.
 */
import { sample } from '@host/sample';
import type { PromoCategoryAnswer } from '@/promo/category/promoCategoryQueries';
import { iconOf, promoProducts } from '../../../../promoProducts';

interface CategoryDetail {
  data: { category?: string };
  answer: PromoCategoryAnswer;
}

/**
 * The filters are the two regions that a promotion can have. The first entry has none, as it
 * stands for both.
 */
const subcategories = [
  { id: 'all', label: 'All Flights' },
  { id: 'domestic', label: 'Within the Country', filter: 'domestic' },
  { id: 'international', label: 'Abroad', filter: 'international' },
];

export default sample<CategoryDetail>(({ data }) => {
  // A request without a category matches no product, so it ends in 404 just as an unknown one
  // does.
  const product = promoProducts.find(({ id }) => id === data.category);
  if (!product) return 404;
  // Only flights are divided by region. For other products the condition is false and its spread
  // adds nothing, so the key is absent and not merely undefined. Sorting and filters are the same
  // for all products.
  return {
    promotionCategory: {
      label: `${product.label} Promos`,
      values: [product.id],
      ...(product.id === 'flight' && { subcategories }),
      sort: [
        { label: 'Ending soon', value: 'ENDING_SOON' },
        { label: 'Lowest min. transaction', value: 'LOWEST_MINIMUM' },
      ],
      filter: [
        {
          label: 'Min. transaction',
          options: [
            { label: 'None', value: 'NO_MINIMUM' },
            { label: 'Up to Rp 500.000', value: 'UP_TO_500' },
          ],
        },
        {
          label: 'Together with',
          options: [
            { label: 'Points', value: 'POINTS', iconUrl: iconOf('points') },
            { label: 'Gift Vouchers', value: 'VOUCHER', iconUrl: iconOf('gift-voucher') },
          ],
        },
      ],
    },
  };
});
