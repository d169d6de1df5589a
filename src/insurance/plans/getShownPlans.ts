import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';

/** The plans by which the partners know a search. */
export const getShownPlans = ({ insurancePlanList }: InsurancePlanListData) =>
  insurancePlanList?.slice(0, 5);
