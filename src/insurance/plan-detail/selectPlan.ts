import { bookPlan } from '@/insurance/booking-provider/bookPlan';
import {
  ROUTE_INSURANCE_ADDITIONAL_BENEFIT,
  ROUTE_INSURANCE_PAYMENT_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import type { PlanDetailParams } from '@/insurance/shared/planParams';
import type { CompatNavigation } from '@/shared/navigation/types';

/** The products with covers that can be added to the plan. */
const withBenefits: unknown[] = [PRODUCT_TYPE.AUTO, PRODUCT_TYPE.HEALTH];

/** Goes on to what is still to choose of a plan, or else to its booking. */
export function selectPlan(
  {
    insurancePlanId,
    planTitle,
    totalPrice,
    hasInstallment,
    premiumPrices,
  }: InsurancePlanDetailData,
  navigation: CompatNavigation,
): void {
  const params: PlanDetailParams = navigation.state.params ?? {};
  const { productType, productSubType, agentBookingId, insuranceProductSpec } = params;
  const hasBenefits = withBenefits.includes(productType);

  if (hasBenefits || hasInstallment) {
    const next = hasBenefits ? ROUTE_INSURANCE_ADDITIONAL_BENEFIT : ROUTE_INSURANCE_PAYMENT_DETAIL;
    // A search that only one plan fits leads here without a list, and so without a plan.
    const insurancePlan: InsurancePlan = {
      planId: insurancePlanId,
      planName: planTitle,
      totalPrice,
      hasInstallment,
      premiumPrices,
    };
    navigation.push(next, {
      ...params,
      insurancePlanId: params.insurancePlanId ?? insurancePlanId,
      insurancePlan: params.insurancePlan ?? insurancePlan,
    });
    return;
  }
  bookPlan(
    {
      insurancePlanId,
      agentBookingId,
      productSubType,
      ...insuranceProductSpec,
      productType: productType ?? insuranceProductSpec?.productType,
    },
    totalPrice,
  );
}
