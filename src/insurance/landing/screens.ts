/*
 * Maps the insurance route to its landing page, handed over as a function that deferScreen can
 * call later.
 */
import { ROUTE_INSURANCE } from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceLandingPage } from './InsuranceLandingPage';

export const landingScreens: ScreenMap = {
  [ROUTE_INSURANCE]: deferScreen(() => InsuranceLandingPage),
};
