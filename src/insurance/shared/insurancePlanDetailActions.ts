import type { InsurancePageRequest, InsurancePageResponse } from './insurancePage';
import type { InsurancePlanDetailData } from './insurancePlanDetail';
import { insuranceRequest } from './insuranceRequest';
import type { InsuranceProductSpec } from './insuranceSpecs';

export interface InsurancePlanDetailRequest {
  insurancePlanId?: string | number;
  agentBookingId?: string | number;
  productType?: string;
  insuranceProductSpec?: InsuranceProductSpec;
  currency?: string;
}

export const fetchInsurancePlanDetail = insuranceRequest<
  InsurancePlanDetailRequest,
  InsurancePlanDetailData
>('FETCH_INSURANCE_PLAN_DETAIL', '/v2/insurancePlanDetails');

/** The plan that came with a meal. */
export const fetchInsurancePlanDetailEatsBundleDetail = insuranceRequest<
  { insurancePlanId?: string | number; insuranceBundleEatsId?: string | number },
  InsurancePlanDetailData
>('FETCH_INSURANCE_EATS_BUNDLE_PLAN_DETAIL', '/v2/insurancePlanDetailsEatsBundle');

/** The banners of any page of insurance. */
export const fetchHomepage = insuranceRequest<InsurancePageRequest, InsurancePageResponse>(
  'FETCH_HOME_PAGE',
  '/v2/getPage',
);
