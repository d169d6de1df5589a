import { sample } from '@host/sample';
import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import { getPlans, products } from '../../lifePlans';

interface PlanList {
  data: InsurancePlansRequest;
  answer: InsurancePlanListData;
}

/** The plans for one sum, or for the usual one. They have the same ids as in the list of all sums. */
export default sample<PlanList>(({ data: { insuranceProductSpec, currency } }) => {
  const product = products.TERM_LIFE;
  if (!product) return undefined;
  const asked = insuranceProductSpec?.insuranceSpecTermLife?.maximumCoverage ?? product.firstSum;
  const sum = Number.parseInt(`${asked}`, 10);
  return { insurancePlanList: getPlans(product, sum, insuranceProductSpec, currency) };
});
