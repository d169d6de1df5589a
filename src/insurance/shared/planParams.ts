import type { InsurancePlan } from './insurancePlan';
import type { InsuranceBookingPageSpec, InsuranceProductSpec } from './insuranceSpecs';

/** What a list of plans is opened with: a search, or a booking of another product. */
export interface PlanListParams {
  insuranceProductSpec?: InsuranceProductSpec;
  productType?: InsuranceProductSpec['productType'];
  productSubType?: InsuranceProductSpec['productSubType'];
  agentBookingId?: string | number;
  /** Only tracking reads it. */
  searchId?: string | number;
}

/** What a plan's details are opened with, and the covers that can be added to it. */
export interface PlanDetailParams extends PlanListParams {
  insurancePlanId?: string | number;
  /** As a list of plans showed it. */
  insurancePlan?: InsurancePlan;
}

/** What the ways to pay a plan are opened with. */
export interface PaymentParams
  extends PlanDetailParams,
    Pick<InsuranceBookingPageSpec, 'additionalBenefits'> {}
