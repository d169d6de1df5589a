/*
 * Answers with what a customer needs to know about claiming one insured benefit: whether it is
 * claimable, which documents are required and what the coverage includes. The details come from a
 * fixed table, looked up by the benefit's ID.
 */
import { sample } from '@host/sample';
import type { ClaimBenefitDetail, InsuredBenefit } from '@/insurance/claim/read/claimRecords';

interface FetchBenefit {
  data: InsuredBenefit;
  answer: ClaimBenefitDetail;
}

/**
 * Takes the bare name, such as clock, and adds the folder and the ending.
 */
const icon = (name: string) => `/host/pictures/benefits/${name}.svg`;

/**
 * Object keys are texts even when written as numbers, so the ID '41' finds the first entry. The
 * entries differ in what they fill in: 41 has both the Less and the More fields, 42 has only the
 * Less ones and a document without a subtitle, and 43 is not claimable, so it explains in
 * howToClaim how to claim by email and links a form. The descriptions and howToClaim hold HTML,
 * while the lists of what is not covered are plain texts.
 */
const benefits: Record<string, ClaimBenefitDetail> = {
  41: {
    isClaimable: true,
    requiredDocuments: [
      { title: 'Boarding pass', subtitle: ['Of every traveler', 'Paper or screenshot'] },
      { title: 'A letter of the airline', subtitle: ['It says why the flight left late'] },
    ],
    coverageSummary: {
      benefitIcon: icon('clock'),
      benefitName: 'A flight that left late',
      benefitSubtitle: 'Up to Rp 2.000.000 for each traveler',
      benefitDescriptionLess: '<p>Rp 500.000 for every <b>six hours</b> of waiting.</p>',
      benefitDescriptionMore:
        '<p>It counts when the airline blames:</p><ul><li>the weather</li><li>repairs</li><li>a strike that nobody knew of when the insurance was bought</li></ul>',
      coverageNotCoveredLess: ['A flight that was missed', 'A strike that was announced'],
      coverageNotCoveredMore: ['Flights that the airline cancelled a day before'],
    },
  },
  42: {
    isClaimable: true,
    requiredDocuments: [
      { title: 'The report of the airline', subtitle: ['It is made at the airport'] },
      { title: 'Passport' },
    ],
    coverageSummary: {
      benefitIcon: icon('luggage'),
      benefitName: 'Lost baggage',
      benefitSubtitle: 'Up to Rp 15.000.000 for each traveler',
      benefitDescriptionLess: '<p>What was in the bag, at the price of today.</p>',
      coverageNotCoveredLess: ['Money and jewels', 'Bags that nobody watched'],
    },
  },
  43: {
    isClaimable: false,
    requiredDocuments: [
      { title: 'The bill of the hospital', subtitle: ['With a stamp'] },
      { title: 'What the doctor wrote' },
    ],
    coverageSummary: {
      benefitIcon: icon('medical'),
      benefitName: 'A hospital stay',
      benefitSubtitle: 'Up to Rp 500.000.000',
      benefitDescriptionLess: '<p>Room, doctors and medicine, from the first day.</p>',
      coverageNotCoveredLess: ['An illness that was known before the trip'],
    },
    howToClaim:
      '<ol><li>Fill in the claim form.</li><li>Send it with the papers to <b>claims@zidov.example</b>.</li><li>The insurer answers within five working days.</li></ol>',
    claimFormLink: 'https://zidov.example/claim-form.pdf',
  },
};

/**
 * A request without an ID looks up the empty text, which matches no key, so it ends in 404 just as
 * an unknown ID does.
 */
export default sample<FetchBenefit>(
  ({ data: { insurancePlanBenefitId = '' } }) => benefits[insurancePlanBenefitId] ?? 404,
);
