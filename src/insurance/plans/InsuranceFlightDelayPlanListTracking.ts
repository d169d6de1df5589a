import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { PlanListTracking } from './PlanListTracking';

export class InsuranceFlightDelayPlanListTracking extends PlanListTracking {
  pageName = PAGE_NAME.INSURANCE_SEARCH_RESULT_PAGE;

  onLoaded() {
    this.trackLoadSuccess();
  }

  onFailed() {
    this.trackLoadError();
  }

  onCoverageOpened(plan: InsurancePlan) {
    this.trackSeeCoverageClick(plan, PRODUCT_TYPE.FLIGHT_DELAY);
  }

  /** A plan that is paid in instalments counts only once a way to pay is chosen. */
  onSelected(plan: InsurancePlan) {
    if (!plan.hasInstallment) this.trackSelectPlanClick(plan, PRODUCT_TYPE.FLIGHT_DELAY);
  }
}
