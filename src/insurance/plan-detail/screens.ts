import {
  ROUTE_INSURANCE_MODAL_PLAN_CLAIM,
  ROUTE_INSURANCE_MODAL_PLAN_COVERAGE,
  ROUTE_INSURANCE_MODAL_PLAN_DETAIL,
  ROUTE_INSURANCE_MODAL_PLAN_TNC,
  ROUTE_INSURANCE_PLAN_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsurancePlanDetail } from './InsurancePlanDetail';
import { ModalPlanClaim, ModalPlanCoverage, ModalPlanDetail, ModalPlanTnC } from './planModals';

export const planDetailScreens: ScreenMap = {
  [ROUTE_INSURANCE_PLAN_DETAIL]: deferScreen(() => InsurancePlanDetail),
  [ROUTE_INSURANCE_MODAL_PLAN_DETAIL]: deferScreen(() => ModalPlanDetail),
  [ROUTE_INSURANCE_MODAL_PLAN_TNC]: deferScreen(() => ModalPlanTnC),
  [ROUTE_INSURANCE_MODAL_PLAN_COVERAGE]: deferScreen(() => ModalPlanCoverage),
  [ROUTE_INSURANCE_MODAL_PLAN_CLAIM]: deferScreen(() => ModalPlanClaim),
};
