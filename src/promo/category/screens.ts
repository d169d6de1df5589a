import { ROUTE_PROMO_CATEGORY } from '@/promo/root/promoRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { PromoCategoryScreen } from './PromoCategoryScreen';

export const categoryScreens: ScreenMap = {
  [ROUTE_PROMO_CATEGORY]: deferScreen(() => PromoCategoryScreen),
};
