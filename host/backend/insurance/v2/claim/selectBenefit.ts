/*
 * Offers the benefits that can be claimed, in two lists: one for claims made here and one for
 * benefits of the insurer. The 'not-insured' customer gets both lists, but empty. The answer
 * depends on the customer alone, not on the policy sent.
 */
import { sample } from '@host/sample';
import type { ClaimBenefitList, InsuredPolicy } from '@/insurance/claim/read/claimRecords';

interface SelectBenefit {
  data: InsuredPolicy;
  answer: ClaimBenefitList;
}

/**
 * Name, icon and description of benefits 41 and 42 are repeated in the claim form pages, so change
 * them together.
 */
const icon = (name: string) => `/host/pictures/benefits/${name}.svg`;

export default sample<SelectBenefit>(({ customer }) =>
  customer === 'not-insured'
    ? { quorvantaClaimableBenefit: [], insurerClaimableBenefit: [] }
    : {
        quorvantaClaimableBenefit: [
          {
            benefitId: 41,
            benefitName: 'A flight that left late',
            benefitIcon: icon('clock'),
            description: 'Rp 500.000 for every six hours, up to Rp 2.000.000 for each traveler',
          },
          {
            benefitId: 42,
            benefitName: 'Lost baggage',
            benefitIcon: icon('luggage'),
            description: 'What was in it, up to Rp 15.000.000 for each traveler',
          },
        ],
        insurerClaimableBenefit: [
          {
            benefitId: 43,
            benefitName: 'A hospital stay',
            benefitIcon: icon('medical'),
            description: 'The insurer pays the hospital, up to Rp 500.000.000',
          },
        ],
      },
);
