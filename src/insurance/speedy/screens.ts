import { ROUTE_INSURANCE_SPEEDY_LIST } from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceSpeedyList } from './InsuranceSpeedyList';

export const speedyScreens: ScreenMap = {
  [ROUTE_INSURANCE_SPEEDY_LIST]: deferScreen(() => InsuranceSpeedyList),
};
