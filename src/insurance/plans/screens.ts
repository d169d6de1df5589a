import {
  ROUTE_INSURANCE_FLIGHT_DELAY_PLAN_LIST,
  ROUTE_INSURANCE_FLIGHT_PLAN_LIST,
  ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_PLAN_LIST,
  ROUTE_INSURANCE_PAYMENT_DETAIL,
  ROUTE_INSURANCE_PLAN_LIST,
  ROUTE_INSURANCE_PROPERTY_PLAN_LIST,
  ROUTE_INSURANCE_VISA_PROTECTION_PLAN_LIST,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsurancePaymentDetailPage } from './InsurancePaymentDetailPage';
import {
  InsuranceFlightDelayPlanList,
  InsuranceFlightPlanList,
  InsuranceHealthVenaroTekalPlanList,
  InsurancePlanList,
  InsurancePropertyPlanList,
  InsuranceVisaProtectionPlanList,
} from './planLists';

export const plansScreens: ScreenMap = {
  [ROUTE_INSURANCE_PLAN_LIST]: deferScreen(() => InsurancePlanList),
  [ROUTE_INSURANCE_PROPERTY_PLAN_LIST]: deferScreen(() => InsurancePropertyPlanList),
  [ROUTE_INSURANCE_FLIGHT_DELAY_PLAN_LIST]: deferScreen(() => InsuranceFlightDelayPlanList),
  [ROUTE_INSURANCE_FLIGHT_PLAN_LIST]: deferScreen(() => InsuranceFlightPlanList),
  [ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_PLAN_LIST]: deferScreen(
    () => InsuranceHealthVenaroTekalPlanList,
  ),
  [ROUTE_INSURANCE_VISA_PROTECTION_PLAN_LIST]: deferScreen(() => InsuranceVisaProtectionPlanList),
  [ROUTE_INSURANCE_PAYMENT_DETAIL]: deferScreen(() => InsurancePaymentDetailPage),
};
