import { sample } from '@host/sample';
import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import { getPlans, products } from '../../lifePlans';

interface PlanList {
  data: InsurancePlansRequest;
  answer: InsurancePlanListData;
}

/** The plans for one sum. They have the same ids as in the list of all sums. */
export default sample<PlanList>(({ data: { insuranceProductSpec, currency } }) => {
  const product = products.TERM_LIFE;
  const sum = Number.parseInt(
    `${insuranceProductSpec?.insuranceSpecTermLife?.maximumCoverage}`,
    10,
  );
  return product && { insurancePlanList: getPlans(product, sum, insuranceProductSpec, currency) };
});
