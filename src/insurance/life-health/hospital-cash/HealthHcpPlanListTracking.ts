import { getHealthFunnel } from '@/insurance/shared/funnel/getHealthFunnel';
import { InsuranceTracking, type OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE as PARTNER_PRODUCT } from '@/insurance/shared/insuranceAdjustConstants';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

/** The partners are told of the search that the list was opened with, also after a change of the amount. */
const getFunnel = (screen: OpenedScreen, planName?: string) => {
  const { insuranceSpecHealth } = screen.getParam<InsuranceProductSpec>('insuranceProductSpec', {});
  return getHealthFunnel(insuranceSpecHealth ?? {}, planName);
};

export class HealthHcpPlanListTracking extends InsuranceTracking {
  pageName = PAGE_NAME.HEALTH_HCP_INSURANCE_SEARCH_RESULT_PAGE;

  trackChangeButtonClick = this.sender(() => this.trackClick(ACTION_CATEGORY.CHANGE_SEARCH_BUTTON));

  trackSegmentAdjustVisit = this.sender((screen: OpenedScreen) => {
    const { segment, adjust } = getFunnel(screen);
    const { insurance_product_name, fb_content_id, ...search } = segment;
    return this.trackFunnelVisit('HEALTH_INSURANCE_SEARCHED', {
      segment: search,
      adjust: { ...adjust, dm_product_type: PARTNER_PRODUCT.HEALTH, dm_content_id: undefined },
    });
  });

  trackSegmentAdjustSelectPlan = this.sender(
    (screen: OpenedScreen, { planName, totalPrice }: InsurancePlan) =>
      this.trackFunnelStep('HEALTH_INSURANCE_SELECTED', getFunnel(screen, planName), totalPrice),
  );

  trackSeeCoverageClick = this.sender((plan: InsurancePlan) =>
    this.trackChoice(ACTION_CATEGORY.SEE_COVERAGE_BUTTON, plan),
  );

  trackSelectPlanClick = this.sender((plan: InsurancePlan) =>
    this.trackChoice(ACTION_CATEGORY.SELECT_PLAN_BUTTON, plan),
  );

  private trackChoice(
    category:
      | typeof ACTION_CATEGORY.SEE_COVERAGE_BUTTON
      | typeof ACTION_CATEGORY.SELECT_PLAN_BUTTON,
    plan: InsurancePlan,
  ) {
    return this.trackPlanClick(plan, PRODUCT_TYPE.HEALTH, category, {
      actionLabel: JSON.stringify({
        health_insurance_plan_name: plan.planName,
        health_insurance_plan_id: plan.planId,
      }),
    });
  }
}
