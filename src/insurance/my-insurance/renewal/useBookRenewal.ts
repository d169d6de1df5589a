import { bookPlan } from '@/insurance/booking-provider/bookPlan';
import type {
  InsuranceBookingPageSpec,
  InsuranceSpecRenewal,
} from '@/insurance/shared/insuranceSpecs';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { InsuranceRenewalTracking } from './InsuranceRenewalTracking';
import type { RenewalReviewResponse, RenewedPolicy } from './renewalReview';

interface BookedRenewal {
  review: RenewalReviewResponse;
  insuranceSpecRenewalProduct: InsuranceSpecRenewal['insuranceSpecRenewalProduct'];
  additionalBenefits?: InsuranceBookingPageSpec['additionalBenefits'];
  price: CurrencyValue;
}

/** Opens the booking form for a renewal as it was put together. */
export const useBookRenewal = (policy: RenewedPolicy, tracking: InsuranceRenewalTracking) =>
  useOneAtATime(
    async ({ review, insuranceSpecRenewalProduct, additionalBenefits, price }: BookedRenewal) => {
      const { planId, productType, productSubType } = review;
      bookPlan(
        {
          insurancePlanId: planId,
          productType,
          productSubType,
          insuranceSpecRenewal: { ...policy, insuranceSpecRenewalProduct },
          additionalBenefits,
        },
        price,
      );
      tracking.trackContinueClick(policy.insuranceBookingItemId);
      await untilOpened();
    },
  );
