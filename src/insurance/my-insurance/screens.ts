import {
  ROUTE_INSURANCE_MY_INSURANCE,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY,
} from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const myInsuranceScreens: ScreenMap = {
  [ROUTE_INSURANCE_MY_INSURANCE]: LaterPage,
  [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL]: LaterPage,
  [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY]: LaterPage,
};
