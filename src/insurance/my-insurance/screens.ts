import {
  ROUTE_INSURANCE_MY_INSURANCE,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import { InsuranceMyInsurance } from './InsuranceMyInsurance';

export const myInsuranceScreens: ScreenMap = {
  [ROUTE_INSURANCE_MY_INSURANCE]: deferScreen(() => InsuranceMyInsurance),
  [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL]: LaterPage,
  [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY]: LaterPage,
};
