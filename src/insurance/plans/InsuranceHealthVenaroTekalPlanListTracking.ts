import { type InsuranceProductType, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { PlanListTracking } from './PlanListTracking';

export class InsuranceHealthVenaroTekalPlanListTracking extends PlanListTracking {
  pageName = PAGE_NAME.HEALTH_VENARO_TEKAL_INSURANCE_SEARCH_RESULT_PAGE;

  trackSeeCoverageClick = this.sender(
    async (plan: InsurancePlan, productType: InsuranceProductType) => {
      const eventSeq = await this.getEventSequence();
      const actionLabel = JSON.stringify({ health_insurance_plan_name: plan.planName });
      await this.trackClick(ACTION_CATEGORY.SEE_COVERAGE_BUTTON, { actionLabel, eventSeq });
      await this.trackSearchResultEventProperties(eventSeq, plan, productType);
    },
  );

  onLoaded() {
    this.trackLoadSuccess();
  }

  onFailed() {
    this.trackLoadError();
  }

  onCoverageOpened(plan: InsurancePlan) {
    this.trackSeeCoverageClick(plan, PRODUCT_TYPE.HEALTH_VENARO_TEKAL);
  }
}
