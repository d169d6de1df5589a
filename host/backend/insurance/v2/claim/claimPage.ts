/*
 * Builds the claim form for the benefit that a customer has picked. The id is turned into text
 * before it is compared, so 42 and '42' both lead to the baggage form. Each of the two page
 * builders puts a section of its own before the shared contact section and spreads the shared
 * terms into the page. Questions pass through a helper that fills in defaults, and choices through
 * one that derives their values from the labels.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { ClaimFormPage, ClaimFormSection } from '@/insurance/claim/form/claimFormRecords';
import type { InsuredBenefit } from '@/insurance/claim/read/claimRecords';
import type { ReusableComponent } from '@/insurance/product-form/ReusableComponent';

/**
 * The name has neither folder nor extension: 'clock' becomes /host/pictures/benefits/clock.svg.
 */
const icon = (name: string) => `/host/pictures/benefits/${name}.svg`;

/** All questions can be answered, and most must be. */
const ask = (question: ReusableComponent): ReusableComponent => ({
  isEnabled: true,
  isMandatory: true,
  ...question,
});

/**
 * Values come from the labels, so 'Bad weather' is sent as BAD_WEATHER and 'Repairs' as REPAIRS.
 * Rewording a label therefore changes the submitted value too, and two labels that differ only in
 * case would share one value.
 */
const options = (...labels: string[]) =>
  labels.map((label) => ({ label, value: label.toUpperCase().replaceAll(' ', '_') }));

/**
 * Spread into both pages at the top level, after their own fields, so a key added here would
 * replace a page field of the same name.
 */
const terms = {
  tncTitle: 'I agree to the terms of the insurance',
  tncDescription: 'All that I have told is true. The insurer may ask the airline about it.',
  tncLink: 'https://insurance.quorvanta.example/claim-terms.pdf',
};

/**
 * Both pages hold this same object, so a change shows up in each form. The sectionTitleKey must be
 * the id of one of the section's own questions, here 'name'.
 */
const contact: ClaimFormSection = {
  formType: 'SINGLE',
  sectionType: 'CONTACT',
  title: 'Your contact',
  fillInText: 'How can the insurer reach you?',
  sectionTitleKey: 'name',
  icon: icon('people'),
  components: [
    ask({ id: 'name', title: 'Full name', fieldType: 'TEXT', field: { type: 'ALPHABETIC' } }),
    ask({
      id: 'phone',
      title: 'Phone number',
      fieldType: 'PHONENUMBER',
      field: { defaultCountryCode: '+62' },
    }),
    ask({ id: 'email', title: 'Email', fieldType: 'TEXT', field: { type: 'EMAIL' } }),
  ],
};

/**
 * Built anew on each call, because the day limits are worked out by dayAsRecord: from 180 days
 * back up to day 0, which keeps out flights still to come. The description's ceiling is reached
 * after 24 hours, as four times Rp 500.000 is Rp 2.000.000.
 */
const getLateFlight = (): ClaimFormPage => ({
  benefitName: 'A flight that left late',
  benefitIcon: icon('clock'),
  benefitDescription: 'Rp 500.000 for every six hours, up to Rp 2.000.000 for each traveler',
  claimForms: [
    {
      formType: 'SINGLE',
      sectionType: 'FLIGHT',
      title: 'The flight',
      subtitle: 'As it stands on your boarding pass',
      fillInText: 'Which flight was late?',
      sectionTitleKey: 'number',
      icon: icon('clock'),
      components: [
        ask({ id: 'number', title: 'Flight number', fieldType: 'TEXT', field: {} }),
        ask({
          id: 'day',
          title: 'Day of departure',
          fieldType: 'DATE',
          field: { type: 'DEFAULT', minDate: dayAsRecord(-180), maxDate: dayAsRecord(0) },
        }),
        ask({ id: 'planned', title: 'Planned departure', fieldType: 'TIME', field: {} }),
        ask({ id: 'actual', title: 'Actual departure', fieldType: 'TIME', field: {} }),
        ask({
          id: 'reason',
          title: 'What the airline said',
          fieldType: 'RADIO',
          field: { options: options('Bad weather', 'Repairs', 'Nothing') },
        }),
        ask({
          id: 'pass',
          title: 'Boarding pass',
          fieldType: 'FILE',
          field: { type: 'PHOTO', maxFiles: 3 },
        }),
      ],
    },
    contact,
  ],
  ...terms,
});

/**
 * The bag section is MULTIPLE while the contact section stays SINGLE, so details of a bag belong
 * in the first and details of the person in the second. The photo question is optional: its
 * isMandatory comes after the default in ask and wins.
 */
const getLostBaggage = (): ClaimFormPage => ({
  benefitName: 'Lost baggage',
  benefitIcon: icon('luggage'),
  benefitDescription: 'What was in it, up to Rp 15.000.000 for each traveler',
  claimForms: [
    {
      formType: 'MULTIPLE',
      sectionType: 'BAG',
      title: 'What was lost',
      subtitle: 'Tell us of each bag by itself',
      fillInText: 'Describe the bag',
      sectionTitleKey: 'bag',
      icon: icon('luggage'),
      count: 3,
      addButtonLabel: 'Add another bag',
      components: [
        ask({ id: 'bag', title: 'The bag', fieldType: 'TEXT', field: { maxChars: 80 } }),
        ask({
          id: 'content',
          title: 'What was in it',
          fieldType: 'CHECKBOX',
          field: { options: options('Clothes', 'Electronics', 'Papers', 'Gifts'), minSelected: 1 },
        }),
        ask({ id: 'worth', title: 'Worth in Rp', fieldType: 'TEXT', field: { type: 'NUMERIC' } }),
        ask({
          id: 'photo',
          title: 'Photos of the bag',
          fieldType: 'FILE',
          isMandatory: false,
          field: { type: 'PHOTO', maxFiles: 3 },
        }),
      ],
    },
    contact,
  ],
  ...terms,
});

/** Number 42 is lost baggage, any other a late flight. */
export default sample<{ data: InsuredBenefit; answer: ClaimFormPage }>(
  ({ data: { insurancePlanBenefitId } }) =>
    `${insurancePlanBenefitId}` === '42' ? getLostBaggage() : getLateFlight(),
);
