import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ACTION_CATEGORY, ACTION_NAME, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import { getPlanLabel } from './getPlanLabel';

/** What happens in the upper section, where the sum and the plan are chosen. */
export class TermLifePageTracking extends InsuranceTracking {
  pageName = PAGE_NAME.LIFE_INSURANCE_PAGE;

  trackButtonShare = this.sender(() => this.trackClick(ACTION_CATEGORY.SHARE_BUTTON));

  trackClickCoverageAmount = this.sender((coverage?: CurrencyValue) =>
    this.trackClick(ACTION_CATEGORY.COVERAGE_AMOUNT_BUTTON, {
      actionLabel: JSON.stringify({ coverage_amount: coverage?.amount }),
    }),
  );

  trackSelectPlan = this.sender((plan: InsurancePlan, coverage?: CurrencyValue) =>
    this.trackClick(ACTION_CATEGORY.SELECT_PLAN_BUTTON, {
      actionLabel: getPlanLabel(plan, coverage),
    }),
  );

  trackLoadCoverageDetail = this.sender(() =>
    this.trackTab(ACTION_CATEGORY.PRIMARY_TAB, 'coverage_detail'),
  );

  trackLoadHowToClaim = this.sender(() =>
    this.trackTab(ACTION_CATEGORY.SECONDARY_TAB, 'how_to_claim'),
  );

  trackClickProductSummary = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.PRODUCT_SUMMARY_CARD),
  );

  trackClickTNC = this.sender(() => this.trackClick(ACTION_CATEGORY.PRODUCT_SUMMARY_TNC));

  trackClickContinuePlanDetail = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.CONTINUE_PLAN_DETAIL),
  );

  private trackTab(
    actionCategory: typeof ACTION_CATEGORY.PRIMARY_TAB | typeof ACTION_CATEGORY.SECONDARY_TAB,
    tab: string,
  ) {
    return this.trackClick(actionCategory, {
      actionName: ACTION_NAME.LOAD,
      actionLabel: JSON.stringify({ [actionCategory]: tab }),
    });
  }
}
