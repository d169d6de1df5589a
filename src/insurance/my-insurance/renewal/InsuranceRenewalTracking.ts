import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import type { InsuranceSpecProperty } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, ACTION_NAME, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { PolicyAccessories, PricingItem, Protection } from './renewalReview';

type Id = string | number | undefined;

/** What the renewals of all products report. */
export class InsuranceRenewalTracking extends InsuranceTracking {
  pageName = PAGE_NAME.INSURANCE_RENEWAL_PAGE;

  trackLoadPageSuccess = this.sender((insuranceBookingItemId: Id) =>
    this.trackInternal({
      payload: {
        actionCategory: ACTION_CATEGORY.PAGE,
        actionName: ACTION_NAME.LOAD,
        nonInteraction: true,
        actionLabel: insuranceBookingItemId,
      },
    }),
  );

  trackSeeDetailsClick = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.RENEW_SEE_DETAILS_BUTTON),
  );

  trackAddAccessoriesClick = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.RENEW_CHANGE_ACCESSORIES),
  );

  trackApplyAccessoriesClick = this.sender((accessories: PolicyAccessories['accessories']) =>
    this.trackClick(ACTION_CATEGORY.RENEW_APPLY_ACCESSORIES, {
      actionLabel: JSON.stringify(accessories),
    }),
  );

  trackAddProtectionClick = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.RENEW_ADD_PROTECTION),
  );

  trackApplyProtectionClick = this.sender((protections: Protection[]) =>
    this.trackClick(ACTION_CATEGORY.RENEW_APPLY_PROTECTION, {
      actionLabel: JSON.stringify(protections),
    }),
  );

  trackApplyObjectCoverage = this.sender(
    (change: {
      updatedPrice?: PricingItem[];
      itemPrice?: InsuranceSpecProperty['propertyProtectSpec'];
    }) =>
      this.trackClick(ACTION_CATEGORY.RENEW_APPLY_PROPERTY, {
        actionLabel: JSON.stringify(change),
      }),
  );

  trackContinueClick = this.sender((insuranceBookingItemId: Id) =>
    this.trackClick(ACTION_CATEGORY.RENEW_CONTINUE_BUTTON, { actionLabel: insuranceBookingItemId }),
  );
}
