import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

export class MyInsuranceTracking extends InsuranceTracking {
  pageName = PAGE_NAME.MY_INSURANCE_PAGE;

  trackClaimTabClick = this.sender(() => this.trackClick(ACTION_CATEGORY.CLAIM_TAB));

  trackPurchaseHistoryClick = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.VIEW_PURCHASE_HISTORY_BUTTON),
  );

  trackRenewClick = this.sender((insuranceBookingItemId?: string | number) =>
    this.trackClick(ACTION_CATEGORY.RENEW_INSURANCE_BUTTON, {
      actionLabel: insuranceBookingItemId,
    }),
  );
}
