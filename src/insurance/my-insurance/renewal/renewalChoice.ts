import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsuranceSpecAuto } from '@/insurance/shared/insuranceSpecs';
import { getAccessoriesSelected, getAdditionalBenefitSelected } from './renewalPrices';
import type { Protection, RenewalReviewResponse } from './renewalReview';

/** What is insured of a car, and against what, beside what its plan covers. */
export interface RenewalChoice {
  protections: Protection[];
  accessories: Pick<InsuranceSpecAuto, 'accessories' | 'accessoriesPrice'>;
}

const nothing: RenewalChoice = {
  protections: [],
  accessories: { accessories: [], accessoriesPrice: {} },
};

/** What a review leaves of what the customer has changed. All else is as the policy had it. */
export function getRenewalChoice(
  { productType, policyAdditionalBenefits = [], policyAccessories }: RenewalReviewResponse,
  changed: Partial<RenewalChoice> = {},
): RenewalChoice {
  if (productType !== PRODUCT_TYPE.AUTO) return nothing;
  const wasChosen = ({ groupId }: Protection) =>
    changed.protections?.some((protection) => protection.groupId === groupId);
  return {
    protections: getAdditionalBenefitSelected(
      policyAdditionalBenefits.map((protection) =>
        // What the customer can't change is for the insurer to say.
        changed.protections && protection.isEditable === true
          ? { ...protection, isChecked: wasChosen(protection) }
          : protection,
      ),
    ),
    accessories: policyAccessories
      ? {
          accessories: getAccessoriesSelected(policyAccessories).map(({ value }) => value),
          accessoriesPrice: policyAccessories.defaultPrice ?? {},
        }
      : (changed.accessories ?? nothing.accessories),
  };
}
