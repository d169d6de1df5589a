import type { InsurancePlanListData } from './insurancePlan';
import { insuranceRequest } from './insuranceRequest';
import type { InsuranceProductSpec } from './insuranceSpecs';

/** For a search, or for a booking of another product. */
export interface InsurancePlansRequest {
  insuranceProductSpec?: InsuranceProductSpec;
  agentBookingId?: string | number;
  productType?: string;
  productSubType?: string | null;
  currency?: string;
}

export const fetchInsurancePlans = insuranceRequest<InsurancePlansRequest, InsurancePlanListData>(
  'FETCH_INSURANCE_PLANS',
  '/v2/insurancePlanCurated',
);
