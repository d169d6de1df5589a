import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { getText } from '@/localisation/i18nFacade';
import type { ServiceError } from '@/shared/services/ServiceError';
import { PlanListTracking } from './PlanListTracking';

/** Its events name the search that they belong to. */
export class InsuranceVisaProtectionPlanListTracking extends PlanListTracking {
  pageName = PAGE_NAME.VISA_PROTECTION_SEARCH_RESULT_PAGE;

  trackClickCoverageButton = this.sender((data: object) =>
    this.trackClick(ACTION_CATEGORY.VISA_PROTECTION_LIST_CLICK_COVERAGE_BUTTON, {
      actionLabel: JSON.stringify(data),
    }),
  );

  onLoaded({ insurancePlanList = [] }: InsurancePlanListData, screen: OpenedScreen) {
    const planIdList = insurancePlanList.map(({ planId }) => planId);
    this.trackLoadSuccess(screen, { searchId: screen.getParam('searchId'), planIdList });
  }

  onFailed({ response }: ServiceError, screen: OpenedScreen) {
    const errorMessage = response?.data?.errorMessage || getText('ins_general_error');
    this.trackLoadError(screen, { searchId: screen.getParam('searchId'), errorMessage });
  }

  onCoverageOpened(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackClickCoverageButton({
      searchId: screen.getParam('searchId'),
      planId: String(plan.planId),
      pricePerPax: String(plan.price?.amount),
      shownBenefits: JSON.stringify(plan.insurancePlanBenefitList),
      title: plan.planName,
    });
  }

  onClosed() {}
}
