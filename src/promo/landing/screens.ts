import { ROUTE_PROMO_LANDING } from '@/promo/root/promoRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { PromoLandingScreen } from './PromoLandingScreen';

export const landingScreens: ScreenMap = {
  [ROUTE_PROMO_LANDING]: deferScreen(() => PromoLandingScreen),
};
