import { InsuranceTracking, type OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import type { InsuranceProductType } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ACTION_CATEGORY } from '@/insurance/shared/insuranceTrackingNames';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { SumInsuredGroup } from './curatedPlans';

/** What happens on a list of plans by the sum insured. */
export abstract class SumInsuredTracking extends InsuranceTracking {
  protected abstract readonly productType: InsuranceProductType;

  trackCoverageRadioClick = this.sender(({ keyValue }: SumInsuredGroup) =>
    this.trackClick(ACTION_CATEGORY.COVERAGE_RADIO_BUTTON, {
      actionLabel: currencyValueFormatter.trackingAmount(keyValue),
    }),
  );

  /** Tells the partners of a plan that was opened or selected. */
  protected abstract trackSegmentAdjustSelectPlan: (
    screen: OpenedScreen,
    group: SumInsuredGroup,
    plan: InsurancePlan,
  ) => Promise<void>;

  private readonly trackChoice = this.sender(
    (
      category:
        | typeof ACTION_CATEGORY.SEE_COVERAGE_BUTTON
        | typeof ACTION_CATEGORY.INSURANCE_SELECT_BUTTON,
      plan: InsurancePlan,
      { keyValue }: SumInsuredGroup,
    ) =>
      this.trackPlanClick(plan, this.productType, category, {
        actionLabel: JSON.stringify({
          product_name: plan.planName,
          plan_id: plan.planId,
          total_price_currency: plan.totalPrice?.currency,
          total_price_amount: plan.totalPrice?.amount,
          sum_insured_currency: keyValue?.currency,
          sum_insured_amount: keyValue?.amount,
        }),
      }),
  );

  onLoaded(screen: OpenedScreen): void {
    this.trackLoadSuccess(screen);
  }

  onFailed(screen: OpenedScreen): void {
    this.trackLoadError(screen);
  }

  onCoverageOpened(plan: InsurancePlan, group: SumInsuredGroup, screen: OpenedScreen): void {
    this.trackChoice(ACTION_CATEGORY.SEE_COVERAGE_BUTTON, plan, group);
    this.trackSegmentAdjustSelectPlan(screen, group, plan);
  }

  onSelected(plan: InsurancePlan, group: SumInsuredGroup, screen: OpenedScreen): void {
    this.trackChoice(ACTION_CATEGORY.INSURANCE_SELECT_BUTTON, plan, group);
    this.trackSegmentAdjustSelectPlan(screen, group, plan);
  }
}
