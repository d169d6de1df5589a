import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import type { RouteData } from '@/shared/navigation/types';
import {
  ROUTE_INSURANCE_MODAL_PLAN_CLAIM,
  ROUTE_INSURANCE_MODAL_PLAN_COVERAGE,
  ROUTE_INSURANCE_MODAL_PLAN_DETAIL,
  ROUTE_INSURANCE_MODAL_PLAN_TNC,
  ROUTE_INSURANCE_PRE_ISSUANCE,
} from './insuranceRouteNames';

/** These stand over a page of the host on which the visit goes on. */
const partsOfOtherPages: string[] = [
  ROUTE_INSURANCE_MODAL_PLAN_DETAIL,
  ROUTE_INSURANCE_MODAL_PLAN_COVERAGE,
  ROUTE_INSURANCE_MODAL_PLAN_TNC,
  ROUTE_INSURANCE_MODAL_PLAN_CLAIM,
  ROUTE_INSURANCE_PRE_ISSUANCE,
];

/** Starts a new visit for all events that follow, unless the opening continues one. */
export function resetVisitId({ routeName, params }: RouteData): void {
  const source = String(params?.funnel_source ?? '').toLowerCase();
  if (source.includes('merchandising.insurance') || partsOfOtherPages.includes(routeName)) return;
  analyticsTracker.getVisitId({ pref: analyticsTracker.INSURANCE_VISIT_ID_KEY, renew: true });
}
