import { ROUTE_PROMO_SEARCH } from '@/promo/root/promoRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { PromoSearchScreen } from './PromoSearchScreen';

export const searchScreens: ScreenMap = {
  [ROUTE_PROMO_SEARCH]: deferScreen(() => PromoSearchScreen),
};
