import {
  ROUTE_INSURANCE_MY_INSURANCE,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceMyInsurance } from './InsuranceMyInsurance';
import { InsuranceMyInsuranceRenewal } from './renewal/InsuranceMyInsuranceRenewal';
import { InsuranceMyInsuranceRenewalProperty } from './renewal/property/InsuranceMyInsuranceRenewalProperty';

export const myInsuranceScreens: ScreenMap = {
  [ROUTE_INSURANCE_MY_INSURANCE]: deferScreen(() => InsuranceMyInsurance),
  [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL]: deferScreen(() => InsuranceMyInsuranceRenewal),
  [ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY]: deferScreen(
    () => InsuranceMyInsuranceRenewalProperty,
  ),
};
