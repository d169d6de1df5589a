import { ROUTE_INSURANCE_SPEEDY_LIST } from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const speedyScreens: ScreenMap = {
  [ROUTE_INSURANCE_SPEEDY_LIST]: LaterPage,
};
