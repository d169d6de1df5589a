import { ROUTE_PROMO_DETAIL } from '@/promo/root/promoRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { PromoDetailScreen } from './PromoDetailScreen';

export const detailScreens: ScreenMap = {
  [ROUTE_PROMO_DETAIL]: deferScreen(() => PromoDetailScreen),
};
