import { bookPlan } from '@/insurance/booking-provider/bookPlan';
import { ROUTE_INSURANCE_PAYMENT_DETAIL } from '@/insurance/root/insuranceRouteNames';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import type { PlanListParams } from '@/insurance/shared/planParams';
import type { PlanListVariant } from './PlanListPage';

/** Lets the customer choose how to pay a plan that has instalments, and books any other one. */
export const payOrBook =
  (
    getPageSpec: (plan: InsurancePlan, params: PlanListParams) => InsuranceBookingPageSpec,
  ): PlanListVariant['select'] =>
  (plan, params, navigation) => {
    if (plan.hasInstallment) {
      navigation.push(ROUTE_INSURANCE_PAYMENT_DETAIL, {
        ...params,
        insurancePlanId: plan.planId,
      });
    } else {
      bookPlan(getPageSpec(plan, params), plan.totalPrice);
    }
  };
