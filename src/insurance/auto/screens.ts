/*
 * Maps the routes of the vehicle form and its plan list to their screens, each wrapped in a
 * function so that deferScreen decides when to fetch the component.
 */
import {
  ROUTE_INSURANCE_AUTO_FORM,
  ROUTE_INSURANCE_AUTO_PLAN_LIST,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceAutoForm } from './InsuranceAutoForm';
import { InsuranceAutoPlanList } from './plan-list/InsuranceAutoPlanList';

export const autoScreens: ScreenMap = {
  [ROUTE_INSURANCE_AUTO_FORM]: deferScreen(() => InsuranceAutoForm),
  [ROUTE_INSURANCE_AUTO_PLAN_LIST]: deferScreen(() => InsuranceAutoPlanList),
};
