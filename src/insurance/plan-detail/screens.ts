import {
  ROUTE_INSURANCE_MODAL_PLAN_CLAIM,
  ROUTE_INSURANCE_MODAL_PLAN_COVERAGE,
  ROUTE_INSURANCE_MODAL_PLAN_DETAIL,
  ROUTE_INSURANCE_MODAL_PLAN_TNC,
  ROUTE_INSURANCE_PLAN_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const planDetailScreens: ScreenMap = {
  [ROUTE_INSURANCE_PLAN_DETAIL]: LaterPage,
  [ROUTE_INSURANCE_MODAL_PLAN_DETAIL]: LaterPage,
  [ROUTE_INSURANCE_MODAL_PLAN_TNC]: LaterPage,
  [ROUTE_INSURANCE_MODAL_PLAN_COVERAGE]: LaterPage,
  [ROUTE_INSURANCE_MODAL_PLAN_CLAIM]: LaterPage,
};
