import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

export class VisaProtectionFormTracking extends InsuranceTracking {
  pageName = PAGE_NAME.VISA_PROTECTION_SEARCH_PAGE;

  trackFormSubmit = this.sender((label: object) =>
    this.trackClick(ACTION_CATEGORY.VISA_PROTECTION_SUBMIT_BUTTON, {
      actionLabel: JSON.stringify(label),
    }),
  );
}
