import { PRODUCT_CONTENT } from '@/insurance/shared/funnel/funnelFields';
import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { PlanListTracking } from './PlanListTracking';

/** The list of any product. The partners follow travel insurance only. */
export class InsurancePlanListTracking extends PlanListTracking {
  pageName = PAGE_NAME.INSURANCE_SEARCH_RESULT_PAGE;

  trackSegmentVisit = this.sender((productType: string) => {
    if (productType !== PRODUCT_TYPE.FLIGHT) return undefined;
    return this.trackFunnelVisit('INSURANCE_SEARCHED', { segment: PRODUCT_CONTENT });
  });

  trackSegmentSelectPlan = this.sender((productType: string, plan: InsurancePlan) => {
    if (productType !== PRODUCT_TYPE.FLIGHT) return undefined;
    const segment = { insurance_product_name: plan.planName, ...PRODUCT_CONTENT };
    return this.trackFunnelStep('INSURANCE_SELECTED', { segment }, plan.totalPrice);
  });

  onLoaded(answer: InsurancePlanListData, screen: OpenedScreen) {
    super.onLoaded(answer, screen);
    this.trackSegmentVisit(screen.getParam('productType'));
  }

  onCoverageOpened(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSeeCoverageClick(plan, screen.getParam('productType'));
    this.trackSegmentSelectPlan(screen.getParam('productType'), plan);
  }

  onSelected(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSelectPlanClick(plan, screen.getParam('productType'));
  }
}
