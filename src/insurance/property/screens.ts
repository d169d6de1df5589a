import { ROUTE_INSURANCE_HOME_PROTECTION } from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const propertyScreens: ScreenMap = {
  [ROUTE_INSURANCE_HOME_PROTECTION]: LaterPage,
};
