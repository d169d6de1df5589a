import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { PlanListParams } from '@/insurance/shared/planParams';
import { HealthCallOffer } from './HealthCallOffer';
import { InsuranceFlightDelayPlanListTracking } from './InsuranceFlightDelayPlanListTracking';
import { InsuranceFlightPlanListTracking } from './InsuranceFlightPlanListTracking';
import { InsuranceHealthVenaroTekalPlanListTracking } from './InsuranceHealthVenaroTekalPlanListTracking';
import { InsurancePlanListTracking } from './InsurancePlanListTracking';
import { InsurancePropertyPlanListTracking } from './InsurancePropertyPlanListTracking';
import { InsuranceVisaProtectionPlanListTracking } from './InsuranceVisaProtectionPlanListTracking';
import { NoInsurance } from './NoInsurance';
import { createPlanListPage, type PlanListVariant } from './PlanListPage';
import { payOrBook } from './payOrBook';

const getSearchOrBooking = (
  { insuranceProductSpec }: PlanListParams,
  { agentBookingId }: InsurancePlanListData,
) => (insuranceProductSpec ? { insuranceProductSpec } : { agentBookingId });

/** Of a search or, without one, of a booking of another product. What the search itself says wins. */
const ofSearchOrBooking = {
  getRequest: ({ insuranceProductSpec, agentBookingId, productType }) =>
    insuranceProductSpec ? { insuranceProductSpec } : { agentBookingId, productType },
  getDetailParams: (plan, params, answer) => ({
    productType: params.productType,
    productSubType: params.productSubType,
    insurancePlan: plan,
    ...getSearchOrBooking(params, answer),
  }),
  select: payOrBook((plan, params) => ({
    insurancePlanId: plan.planId,
    agentBookingId: params.agentBookingId,
    productType: params.productType,
    productSubType: params.productSubType,
    ...params.insuranceProductSpec,
  })),
} satisfies Partial<PlanListVariant>;

export const InsurancePlanList = createPlanListPage({
  ...ofSearchOrBooking,
  Tracking: InsurancePlanListTracking,
  hasBookingInfo: true,
  hasBottomInset: true,
});

export const InsurancePropertyPlanList = createPlanListPage({
  ...ofSearchOrBooking,
  Tracking: InsurancePropertyPlanListTracking,
});

export const InsuranceFlightDelayPlanList = createPlanListPage({
  ...ofSearchOrBooking,
  Tracking: InsuranceFlightDelayPlanListTracking,
  getDetailParams: (_plan, params, answer) => ({
    productType: params.productType,
    productSubType: params.productSubType,
    ...getSearchOrBooking(params, answer),
  }),
  hasBottomInset: true,
});

export const InsuranceFlightPlanList = createPlanListPage({
  Tracking: InsuranceFlightPlanListTracking,
  getRequest: ({ productType, productSubType, insuranceProductSpec }) => ({
    productType,
    productSubType,
    insuranceProductSpec,
  }),
  getDetailParams: (plan, { productType, productSubType, insuranceProductSpec }) => ({
    productType,
    productSubType,
    insuranceProductSpec,
    insurancePlan: plan,
  }),
  select: payOrBook((plan, { productType, productSubType, insuranceProductSpec }) => ({
    ...insuranceProductSpec,
    insurancePlanId: plan.planId,
    productType,
    productSubType,
  })),
  needsList: true,
  hasBottomInset: true,
});

export const InsuranceHealthVenaroTekalPlanList = createPlanListPage({
  Frame: HealthCallOffer,
  Tracking: InsuranceHealthVenaroTekalPlanListTracking,
  getRequest: ({ productType, insuranceProductSpec }) => ({ productType, insuranceProductSpec }),
  getDetailParams: (plan, { productType, insuranceProductSpec }) => ({
    productType,
    insuranceProductSpec,
    insurancePlan: plan,
  }),
  needsList: true,
  hasBottomInset: true,
});

export const InsuranceVisaProtectionPlanList = createPlanListPage({
  title: 'ins_visa_protection_list_page_title',
  Tracking: InsuranceVisaProtectionPlanListTracking,
  getRequest: ({ productType, productSubType, insuranceProductSpec }) => ({
    productType,
    productSubType,
    insuranceProductSpec,
  }),
  getDetailParams: (_plan, params, answer) => ({
    searchId: params.searchId,
    productType: params.productType,
    productSubType: null,
    ...getSearchOrBooking(params, answer),
  }),
  Empty: NoInsurance,
  needsList: true,
  hasBottomInset: true,
});
