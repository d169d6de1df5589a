import type { InsuranceSpecAuto } from '@/insurance/shared/insuranceSpecs';
import { getAccessoriesSelected, getAdditionalBenefitSelected } from './renewalPrices';
import type { Protection, RenewalReviewResponse } from './renewalReview';

/** What may be chosen for a car, and was. */
export interface RenewalChoice {
  protections: Protection[];
  accessories: Pick<InsuranceSpecAuto, 'accessories' | 'accessoriesPrice'>;
}

/** What a new answer makes of what was chosen before it; without that, the policy stays as it was. */
export function getRenewalChoice(
  { productType, policyAdditionalBenefits = [], policyAccessories }: RenewalReviewResponse,
  before?: RenewalChoice,
): RenewalChoice {
}
