import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import type { InsuranceSpecHealth } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

export class HealthHcpSearchTracking extends InsuranceTracking {
  pageName = PAGE_NAME.HEALTH_HCP_INSURANCE_SEARCH_PAGE;

  trackSegmentAdjustVisit = this.sender(() =>
    this.trackFunnelVisit('HEALTH_INSURANCE_PRODUCT_VISITED', {
      segment: {},
      adjust: { dm_product_type: PRODUCT_TYPE.HEALTH },
    }),
  );

  trackFormSubmit = this.sender(
    ({ dateOfBirth, dailyCashBenefit, currency }: InsuranceSpecHealth & { currency?: string }) =>
      this.trackClick(ACTION_CATEGORY.CONTINUE_BUTTON, {
        actionLabel: JSON.stringify({
          date_of_birth: yearMonthDayToDate(dateOfBirth)?.getTime(),
          daily_coverage_amount: currencyValueFormatter.trackingAmount(dailyCashBenefit),
          daily_coverage_currency: currency,
        }),
      }),
  );
}
