import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { ClaimSummary } from './fetchMyClaim';

export class MyInsuranceClaimTracking extends InsuranceTracking {
  pageName = PAGE_NAME.MY_INSURANCE_CLAIM_PAGE;

  trackNewClaimClick = this.sender(() => this.trackClick(ACTION_CATEGORY.NEW_CLAIM));

  trackClaimHistoryClick = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.VIEW_CLAIM_HISTORY_BUTTON),
  );

  trackClaimCardClick = this.sender(({ id, status, productName }: ClaimSummary) =>
    this.trackClick(ACTION_CATEGORY.CLAIM_CARD, {
      actionLabel: JSON.stringify({
        claim_id: id,
        claim_status: status?.text,
        product_name: productName,
      }),
    }),
  );
}
