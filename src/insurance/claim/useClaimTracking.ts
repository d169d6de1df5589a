import { useEffect, useState } from 'react';
import { type InsurancePageName, InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY } from '@/insurance/shared/insuranceTrackingNames';

/** What an event is about, such as `policy_id` and `benefit_name`, in this order. */
type About = Record<string, unknown>;

export class ClaimTracking extends InsuranceTracking {
  constructor(pageName: InsurancePageName) {
    super();
    this.pageName = pageName;
  }

  trackOpened = this.sender((about: About) => this.trackLoadSuccess(undefined, about));

  trackPress = this.sender((category: keyof typeof ACTION_CATEGORY, about?: About) =>
    this.trackClick(ACTION_CATEGORY[category], about && { actionLabel: JSON.stringify(about) }),
  );
}

/**
 * The tracker of a screen, the same for as long as the screen is there. When it closes the way back is reported,
 * unless `hasBackEvent` is false.
 *
 *     const tracking = useClaimTracking('INSURANCE_CLAIM_FORM_PAGE');
 *     tracking.trackOpened({ policy_id: policyId, benefit_name: benefitName });
 *     tracking.trackPress('CONTINUE_BUTTON', { policy_id: policyId, benefit_name: benefitName });
 */
export function useClaimTracking(pageName: InsurancePageName, { hasBackEvent = true } = {}) {
  const [tracking] = useState(() => new ClaimTracking(pageName));
  useEffect(() => {
    if (!hasBackEvent) return undefined;
    return () => {
      tracking.trackBackButton();
    };
  }, [tracking, hasBackEvent]);
  return tracking;
}
