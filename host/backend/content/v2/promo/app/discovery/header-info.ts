import { sample } from '@host/sample';
import type { PromoHeaderInfo } from '@/promo/shared/usePromoHeaderInfo';
import { iconOf, promoProducts } from '../../../../promoProducts';

interface HeaderInfo {
  answer: PromoHeaderInfo;
}

export default sample<HeaderInfo>(({ customer }) => {
  const categories = promoProducts.flatMap(({ id, category }) =>
    category
      ? {
          id,
          label: category,
          iconUrl: iconOf(id),
          merchandisingSpec: { storefront: 'PROMOTION', pageName: id },
        }
      : [],
  );
  return {
    categories: customer === 'one-promo-category' ? categories.slice(0, 1) : categories,
    banners: [
      { imageUrl: '/host/pictures/beach.jpg', deeplink: 'quorvanta://promo/year-end' },
      { imageUrl: '/host/pictures/lanterns.jpg', deeplink: 'quorvanta://promo/lantern-nights' },
      { imageUrl: '/host/pictures/fuji.jpg' },
    ],
    productFilters: promoProducts.map(({ id, label }) => ({
      label,
      iconUrl: iconOf(id),
      value: id === 'hotel' ? ['hotel', 'villa'] : id,
    })),
  };
});
