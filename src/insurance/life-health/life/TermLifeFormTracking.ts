import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import type { InsuranceSpecTermLife } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';

export class TermLifeFormTracking extends InsuranceTracking {
  pageName = PAGE_NAME.INSURANCE_TERM_LIFE_SEARCH_PAGE;

  trackFormSubmit = this.sender(({ termLifeOccupation, dateOfBirth }: InsuranceSpecTermLife) =>
    this.trackClick(ACTION_CATEGORY.TERM_LIFE_SEARCH_BUTTON, {
      actionLabel: JSON.stringify({
        occupation_type: termLifeOccupation,
        date_of_birth: yearMonthDayToDate(dateOfBirth)?.getTime(),
      }),
    }),
  );
}
