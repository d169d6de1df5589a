import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ACTION_CATEGORY, ACTION_NAME, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import { getPlanLabel } from './getPlanLabel';

/** What happens in the lower section, where the customer says who is insured, and changes the plan. */
export class TermLifeDetailTracking extends InsuranceTracking {
  pageName = PAGE_NAME.LIFE_INSURANCE_DETAIL_PAGE;

  trackLoadPageDetail = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.PAGE, { actionName: ACTION_NAME.LOAD }),
  );

  trackClickDate = this.sender((date: YearMonthDay) =>
    this.trackClick(ACTION_CATEGORY.DATE_OF_BIRTH_BUTTON, {
      actionLabel: JSON.stringify({ date_of_birth: date }),
    }),
  );

  trackOccupation = this.sender((occupation?: string | number) =>
    this.trackClick(ACTION_CATEGORY.OCCUPATION_BUTTON, {
      actionLabel: JSON.stringify({ occupation_type: occupation }),
    }),
  );

  trackClickChangePlan = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.INSURANCE_CHANGE_BUTTON),
  );

  /** `position` is that of the slider's thumb, from 0. */
  trackClickCoverageAmount = this.sender((position: number) =>
    this.trackClick(ACTION_CATEGORY.CHANGE_COVERAGE_AMOUNT_BUTTON, {
      actionLabel: JSON.stringify({ coverage_amount: position }),
    }),
  );

  trackClickSelectPlan = this.sender((plan: InsurancePlan, coverage?: CurrencyValue) =>
    this.trackClick(ACTION_CATEGORY.CHANGE_SELECT_AMOUNT_BUTTON, {
      actionLabel: getPlanLabel(plan, coverage),
    }),
  );

  trackClickSelectChangePlanButton = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.SELECT_THIS_PLAN_BUTTON),
  );
}
