/*
 * Reports the submitting of a cancer form as a click on the continue button, with the answers
 * written into the action label.
 */
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

/** Cancer care in Vietnam is reported as the same page. */
export class CancerFormTracking extends InsuranceTracking {
  pageName = PAGE_NAME.CANCER_INSURANCE_SEARCH_PAGE;

  /**
   * The label is JSON with the answers under specForm; an empty list gives {"specForm":[]}.
   */
  trackFormSubmit = this.sender((specForm: ReusableComponentAnswer[]) =>
    this.trackClick(ACTION_CATEGORY.CONTINUE_BUTTON, { actionLabel: JSON.stringify({ specForm }) }),
  );
}
