/*
 * Answers with the plans of a life product in groups, one list of sums deciding which groups are
 * made. `getGroups` does the pricing. The plans of all groups are then put into
 * `memory.insurancePlans` as one flat list, since later handlers search there by plan id and know
 * nothing of groups.
 */
import { sample } from '@host/sample';
import type { CuratedPlanListV2Data } from '@/insurance/life-health/sum-insured/curatedPlans';
import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { OfferedInsurance } from '../../trip/insuranceBookingPage';
import { getGroups, products, tenSums } from '../lifePlans';

interface PlanList {
  data: InsurancePlansRequest;
  answer: CuratedPlanListV2Data;
}

/** Plans by the sum insured. The price follows age, period and occupation. */
export default sample<PlanList, OfferedInsurance>(({ data, customer, memory }) => {
  const { productType = '', insuranceProductSpec, currency } = data;
  const product = products[productType];
  if (!product) return undefined;
  const sums = customer === 'ten-sums' ? tenSums : product.sums;
  const groups =
    customer === 'no-plans' ? [] : getGroups(product, sums, insuranceProductSpec, currency);
  // For `no-plans` this stores an empty list, which clears the plans of an earlier search.
  memory.insurancePlans = groups.flatMap(({ insurancePlans = [] }) => insurancePlans);
  return {
    title: product.title,
    subtitle: product.subtitle,
    productType,
    productIcon: `/host/pictures/headings/${product.productIcon}`,
    insurancePlanList: groups,
  };
});
