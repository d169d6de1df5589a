import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { InsuranceFlightDelayPlanListTracking } from './InsuranceFlightDelayPlanListTracking';
import { InsuranceFlightPlanListTracking } from './InsuranceFlightPlanListTracking';
import { InsuranceHealthVenaroTekalPlanListTracking } from './InsuranceHealthVenaroTekalPlanListTracking';
import { InsurancePlanListTracking } from './InsurancePlanListTracking';
import { InsurancePropertyPlanListTracking } from './InsurancePropertyPlanListTracking';
import { InsuranceVisaProtectionPlanListTracking } from './InsuranceVisaProtectionPlanListTracking';
import { NoInsurance } from './NoInsurance';
import { createPlanListPage, type PlanListParams } from './PlanListPage';
import { payOrBook } from './payOrBook';

/** A search wins over a booking. */
const askForSearchOrBooking = (params: PlanListParams): InsurancePlansRequest => {
  const { insuranceProductSpec, agentBookingId, productType } = params;
  return insuranceProductSpec ? { insuranceProductSpec } : { agentBookingId, productType };
};

const getSearchOrBooking = (
  { insuranceProductSpec }: PlanListParams,
  { agentBookingId }: InsurancePlanListData,
) => (insuranceProductSpec ? { insuranceProductSpec } : { agentBookingId });

/** What the search says wins over what the list was opened with. */
const getSpecBySearch = (
  plan: InsurancePlan,
  params: PlanListParams,
): InsuranceBookingPageSpec => ({
  insurancePlanId: plan.planId,
  agentBookingId: params.agentBookingId,
  productType: params.productType,
  productSubType: params.productSubType,
  ...params.insuranceProductSpec,
});

export const InsurancePlanList = createPlanListPage({
  Tracking: InsurancePlanListTracking,
  getRequest: askForSearchOrBooking,
  getDetailParams: (plan, params, answer) => ({
    productType: params.productType,
    productSubType: params.productSubType,
    insurancePlan: plan,
    ...getSearchOrBooking(params, answer),
  }),
  select: payOrBook(getSpecBySearch),
  hasBookingInfo: true,
  hasBottomInset: true,
});

export const InsurancePropertyPlanList = createPlanListPage({
  Tracking: InsurancePropertyPlanListTracking,
  getRequest: askForSearchOrBooking,
  getDetailParams: (plan, params, answer) => ({
    productType: params.productType,
    productSubType: params.productSubType,
    insurancePlan: plan,
    ...getSearchOrBooking(params, answer),
  }),
  select: payOrBook(getSpecBySearch),
});

export const InsuranceFlightDelayPlanList = createPlanListPage({
  Tracking: InsuranceFlightDelayPlanListTracking,
  getRequest: askForSearchOrBooking,
  getDetailParams: (_plan, params, answer) => ({
    productType: params.productType,
    productSubType: params.productSubType,
    ...getSearchOrBooking(params, answer),
  }),
  select: payOrBook(getSpecBySearch),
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
