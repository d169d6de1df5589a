/*
 * Adds to the plan list's tracking the click that opens a plan's coverage, reported under the
 * health cancer product.
 */
import { PlanListTracking } from '@/insurance/plans/PlanListTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

export class CancerPlanListTracking extends PlanListTracking {
  pageName = PAGE_NAME.CANCER_INSURANCE_SEARCH_RESULT_PAGE;

  /**
   * The label is JSON holding the plan's name; stringify drops the key if the name is undefined,
   * leaving {}.
   */
  trackSeeCoverageClick = this.sender((plan: InsurancePlan) =>
    this.trackPlanClick(plan, PRODUCT_TYPE.HEALTH_CANCER, ACTION_CATEGORY.SEE_COVERAGE_BUTTON, {
      actionLabel: JSON.stringify({ health_insurance_plan_name: plan.planName }),
    }),
  );

  /**
   * Lets the coverage event be reported through the sender above.
   */
  onCoverageOpened(plan: InsurancePlan) {
    this.trackSeeCoverageClick(plan);
  }
}
