import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

/** The plans that pay out the same sum. */
export interface SumInsuredGroup {
  /** By which the backend knows the sum, such as "100M". */
  key: string;
  keyLabel?: string;
  keyValue?: CurrencyValue;
  /** Whether it is shown first. */
  defaultValues?: boolean;
  insurancePlans?: InsurancePlan[];
}

export interface CuratedPlanListV2Data extends Omit<InsurancePlanListData, 'insurancePlanList'> {
  /** From the lowest sum to the highest. */
  insurancePlanList?: SumInsuredGroup[];
}

/** Asks for plans by the sum that they insure. */
export const fetchInsurancePlansV2 = insuranceRequest<InsurancePlansRequest, CuratedPlanListV2Data>(
  'FETCH_INSURANCE_PLANS_V2',
  '/v2/insurancePlanCuratedV2',
);
