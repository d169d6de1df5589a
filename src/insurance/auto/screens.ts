import {
  ROUTE_INSURANCE_AUTO_FORM,
  ROUTE_INSURANCE_AUTO_PLAN_LIST,
} from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const autoScreens: ScreenMap = {
  [ROUTE_INSURANCE_AUTO_FORM]: LaterPage,
  [ROUTE_INSURANCE_AUTO_PLAN_LIST]: LaterPage,
};
