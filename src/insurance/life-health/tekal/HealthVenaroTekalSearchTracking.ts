import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import type { InsuranceSpecHealthSurgical } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';

export class HealthVenaroTekalSearchTracking extends InsuranceTracking {
  pageName = PAGE_NAME.HEALTH_VENARO_TEKAL_INSURANCE_SEARCH_PAGE;

  trackFormSubmit = this.sender(({ relationship, dateOfBirth }: InsuranceSpecHealthSurgical) =>
    this.trackClick(ACTION_CATEGORY.CONTINUE_BUTTON, {
      actionLabel: JSON.stringify({
        policy_holder: relationship,
        date_of_birth: yearMonthDayToDate(dateOfBirth)?.getTime(),
      }),
    }),
  );
}
