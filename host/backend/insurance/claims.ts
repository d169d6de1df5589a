/*
 * Builds the sample claims of one customer, in a shape that serves both a list of summaries and
 * the detail of one claim. Days are given as offsets from today, so the claims keep their age
 * whenever they are read. listClaims makes a new list on each call and fills its entries with
 * shared pieces such as travel, sentOn and contact. findClaim searches that list by number and
 * falls back to describeNewClaim, so an ID that isn't listed still yields a claim, sent today and
 * carrying the ID as it was given.
 */
import { dayFromToday, dayInWords } from '@host/sample';
import type { ClaimDetail, ClaimStatusEntry } from '@/insurance/claim/read/claimRecords';
import type { ClaimSummary } from '@/insurance/my-insurance/claims/fetchMyClaim';

interface MadeClaim extends ClaimSummary {
  /** The day on which it was sent, such as "2026-03-09". */
  sentOn: string;
  /**
   * Absent in two cases: the claim that describeNewClaim makes and the one in listClaims that is
   * still being sent.
   */
  providerClaimId?: string;
  /** What has happened since, the latest first. */
  steps: ClaimStatusEntry[];
  /**
   * Empty for the claim that can't be clicked. The others share the section objects below rather
   * than copies, so changing one at run time would show in each claim that uses it.
   */
  sections: ClaimDetail['sections'];
}

/**
 * The name may hold a folder, such as products/flight, but no ending, since .svg is added here.
 * The photos in baggage are .jpg files and so have their paths written out.
 */
const picture = (name: string) => `/host/pictures/${name}.svg`;

const travel = { productIcon: picture('products/flight'), productName: 'Travel Full' };
const stay = { productIcon: picture('products/hotel'), productName: 'Stay Plus' };

/**
 * Zero is today and negative numbers lie in the past, so -2 means two days ago. The time ends up
 * as a text that nothing here sorts by, so steps must be written down in the right order.
 */
const step = (days: number, time: string, status: string, description?: string) => ({
  status,
  description,
  time: `${dayInWords(days)}, ${time}`,
});

/**
 * Derives both forms of the day from one offset, so that they can't disagree. It also sets
 * isClickable, so a claim that needs false must say so after this spread, as 440093 does; placed
 * before it, the value would be overwritten.
 */
const sentOn = (days: number) => ({
  sentOn: dayFromToday(days),
  submissionTime: dayInWords(days),
  isClickable: true,
});

/**
 * Collects the answers into a list even when there is just one, so TEXT and IMAGE questions have
 * the same shape.
 */
const text = (question: string, ...answer: string[]) => ({ type: 'TEXT', question, answer });

/**
 * Closes the sections of each claim that has any, whoever its claimPerson is.
 */
const contact = {
  title: 'Your contact',
  components: [
    {
      icon: picture('benefits/people'),
      title: 'Sari Wulandari',
      lessField: [text('Phone number', '+62 812 3456 7890'), text('Email', 'sari@example.com')],
    },
  ],
};

/**
 * The first bag has more fields to unfold, among them an IMAGE question whose answers are paths;
 * the second has no moreField at all.
 */
const baggage = {
  title: 'What was lost',
  components: [
    {
      icon: picture('benefits/luggage'),
      title: 'Red suitcase with a broken wheel and two stickers',
      subTitle: 'Bag 1',
      lessField: [text('What was in it', 'Clothes', 'Gifts'), text('Worth', 'Rp 4.500.000')],
      moreField: [
        text('Where it was seen last', 'At the belt of Narita, Terminal 2'),
        {
          type: 'IMAGE',
          question: 'Report of the airline',
          answer: ['/host/pictures/city.jpg', '/host/pictures/bay.jpg'],
        },
      ],
    },
    {
      icon: picture('benefits/luggage'),
      title: 'Blue backpack',
      subTitle: 'Bag 2',
      lessField: [text('What was in it', 'Electronics'), text('Worth', 'Rp 7.200.000')],
    },
  ],
};

const cancelledStay = {
  title: 'The stay',
  components: [
    {
      icon: picture('benefits/cancel'),
      title: 'Padma Hotel Bandung',
      lessField: [text('Why it was cancelled', 'Somebody fell ill')],
      moreField: [text('Who', 'Budi Santoso')],
    },
  ],
};

/** A claim of a moment ago: the insurer has not given it a number yet. */
const describeNewClaim = (id: string | number): MadeClaim => ({
  id,
  ...travel,
  benefitName: 'Lost baggage',
  status: { text: 'being sent', type: 'NEUTRAL_SUBTLE' },
  claimPerson: 'Sari Wulandari',
  ...sentOn(0),
  steps: [step(0, '09:12', 'Sent to the insurer')],
  sections: [baggage, contact],
});

/** All that the customer of the samples has claimed, the latest first. */
export const listClaims = (): MadeClaim[] => [
  {
    id: 440127,
    ...travel,
    benefitName: 'Luggage that came late',
    status: { text: 'in review', type: 'INFO_SUBTLE' },
    claimPerson: 'Sari Wulandari, Budi Santoso',
    ...sentOn(-2),
    providerClaimId: 'ZDV-TRV-0093127',
    steps: [
      step(-1, '10:40', 'In review', 'The insurer asks the airline when the bags arrived.'),
      step(-2, '18:05', 'Sent to the insurer'),
    ],
    sections: [baggage, contact],
  },
  {
    id: 440093,
    productIcon: picture('products/car-rental'),
    productName: 'Full Cover',
    benefitName: 'Repairs in any workshop',
    status: { text: 'being sent', type: 'NEUTRAL_SUBTLE' },
    claimPerson: 'Budi Santoso',
    ...sentOn(0),
    isClickable: false,
    steps: [],
    sections: [],
  },
  {
    id: 439865,
    ...stay,
    benefitName: 'A cancelled stay',
    status: { text: 'approved', type: 'POSITIVE_SUBTLE' },
    claimPerson: 'Sari Wulandari',
    ...sentOn(-9),
    providerClaimId: 'ZDV-STY-0041880',
    steps: [
      step(-3, '14:20', 'Paid', 'Rp 1.850.000 went to Bank Nusa, 7120 0455 18.'),
      step(-4, '09:30', 'Approved'),
      step(-9, '21:47', 'Sent to the insurer'),
    ],
    sections: [cancelledStay, contact],
  },
  {
    id: 439512,
    ...travel,
    benefitName: 'Lost baggage',
    status: { text: 'documents missing', type: 'WARNING_SUBTLE' },
    claimPerson: 'Budi Santoso',
    ...sentOn(-24),
    providerClaimId: 'ZDV-TRV-0092544',
    steps: [
      step(-20, '11:15', 'Documents missing', 'Please send the report of the airline by email.'),
      step(-24, '08:03', 'Sent to the insurer'),
    ],
    sections: [baggage, contact],
  },
  {
    id: 431077,
    ...stay,
    benefitName: 'A cancelled stay',
    status: { text: 'declined', type: 'NEGATIVE_SUBTLE' },
    claimPerson: 'Sari Wulandari',
    ...sentOn(-250),
    providerClaimId: 'ZDV-STY-0038216',
    steps: [
      step(-243, '16:00', 'Declined', 'The hotel has already returned the price of the stay.'),
      step(-250, '12:31', 'Sent to the insurer'),
    ],
    sections: [cancelledStay, contact],
  },
];

/** A link writes the number as a text. */
export const findClaim = (id: string | number = ''): MadeClaim =>
  listClaims().find((claim) => Number(claim.id) === Number(id)) ?? describeNewClaim(id);
