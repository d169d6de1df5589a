import { categoryScreens } from '@/promo/category/screens';
import { detailScreens } from '@/promo/detail/screens';
import { landingScreens } from '@/promo/landing/screens';
import { searchScreens } from '@/promo/search/screens';
import type { ScreenMap } from '@/shared/navigation/types';

/** Every screen of promotions by its route. */
export const promoScreenMap: ScreenMap = {
  ...landingScreens,
  ...detailScreens,
  ...searchScreens,
  ...categoryScreens,
};
