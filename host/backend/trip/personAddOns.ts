/*
 * Builds the lists of add-ons that the booking page shows for insurance of health and life.
 * personAddOns looks up a builder by product type, and the builder puts together titles, people,
 * questions and terms from the small functions above it. Those functions pair the type of an
 * add-on with the property that holds its display. The people share the constants person and
 * documents, which are spread into new objects wherever a product needs more than they hold. For
 * one customer the mandatory part gives way to a request for a password.
 */
import { dayAsRecord } from '@host/sample';
import type { ProductAddOnInformation, ProductAddOnsDisplay } from '@/booking-form/bookingRecords';
import type { AdditionalDataDisplay } from '@/insurance/add-ons/answers/additionalData';
import type { QuestionnaireDisplay } from '@/insurance/add-ons/answers/healthQuestionnaire';
import type { ConsentDisplay } from '@/insurance/add-ons/consent/consentDisplay';
import type { BeneficiaryDisplay } from '@/insurance/add-ons/people/beneficiaries/beneficiary';
import type { HealthContactDisplay, Option } from '@/insurance/add-ons/people/healthContact';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { title } from './placeAddOns';

/**
 * Makes options from their labels alone: 'Brother or sister' gets the value BROTHER_OR_SISTER and
 * keeps its label. Rewording a label therefore changes its value too.
 */
const named = (...names: string[]): Option[] =>
  names.map((name) => ({ value: name.toUpperCase().replaceAll(' ', '_'), label: name }));

/**
 * The selected mark is meant for the forms of people; beneficiaries() copies value and label and
 * leaves the mark behind.
 */
const genders = [
  { value: 'FEMALE', label: 'Female', selected: true },
  { value: 'MALE', label: 'Male' },
];

/**
 * Keeps month and day of dayAsRecord(0) and replaces the year, which works only because year comes
 * after the spread. In 2026 an age of 18 gives the year 2008.
 */
const bornAt = (age: number) => ({ ...dayAsRecord(0), year: new Date().getFullYear() - age });

/**
 * The earliest date of birth belongs to the oldest person, so the minimum takes 65 and the maximum
 * 18. Both are worked out once, when the module loads. forLife passes on this very object without
 * a copy, so nobody may change it.
 */
const person: HealthContactDisplay = {
  genders,
  placeOfBirths: named('Bandung', 'Denpasar', 'Jakarta', 'Medan', 'Surabaya', 'Yogyakarta'),
  provinces: named('Bali', 'DI Yogyakarta', 'DKI Jakarta', 'Jawa Barat', 'Jawa Tengah'),
  defaultDateOfBirth: { year: 1994, month: 3, day: 2 },
  minimumDateOfBirth: bornAt(65),
  maximumDateOfBirth: bornAt(18),
};

/**
 * Turns pairs into rows and keeps their order: ['BACK', 'Back'] becomes the photoType BACK with
 * the title Back.
 */
const photos = (...slots: [photoType: string, title: string][]) =>
  slots.map(([photoType, text]) => ({ photoType, title: text }));

/**
 * CMND and CCCD have the same value in idTypes and in the photo groups, while the passport is
 * PASSPORT in the one and OTHERS in the other. The first two ask for front and back, the passport
 * for one page.
 */
const documents: HealthContactDisplay = {
  idTypes: [
    { value: 'CMND', label: 'CMND' },
    { value: 'CCCD', label: 'CCCD' },
    { value: 'PASSPORT', label: 'Passport' },
  ],
  idIssuedPlace: named('Hanoi', 'Da Nang', 'Ho Chi Minh City'),
  insuranceHealthPhotoAddonDisplay: {
    insurancePhotoGroup: [
      {
        value: 'CMND',
        label: 'Your CMND',
        photoAddonDisplayDescription: photos(['FRONT', 'Front'], ['BACK', 'Back']),
      },
      {
        value: 'CCCD',
        label: 'Your CCCD',
        photoAddonDisplayDescription: photos(['FRONT', 'Front'], ['BACK', 'Back']),
      },
      {
        value: 'OTHERS',
        label: 'Your passport',
        photoAddonDisplayDescription: photos(['PASSPORT', 'Page with your photo']),
      },
    ],
  },
};

/**
 * The parameter is named like the property it ends up in, so renaming it would rename the property
 * too.
 */
const policyHolder = (
  insuranceHealthPolicyHolderAddonDisplay: HealthContactDisplay,
): ProductAddOnInformation => ({
  type: 'INSURANCE_HEALTH_POLICY_HOLDER',
  insuranceHealthPolicyHolderAddonDisplay,
});

/**
 * Takes the same kind of display as policyHolder but under a type and a property of its own, so
 * that one list can hold both people.
 */
const insuredPerson = (
  insuranceHealthInsuredPersonAddonDisplay: HealthContactDisplay,
): ProductAddOnInformation => ({
  type: 'INSURANCE_HEALTH_INSURED_PERSON',
  insuranceHealthInsuredPersonAddonDisplay,
});

/**
 * The questions are the same for each product and only useBmi differs. forHealth passes false, and
 * the BMI limits are sent nevertheless.
 */
function questionnaire(useBmi: boolean): ProductAddOnInformation {
  // The fixed age of 32 lies within the single range from 18 to 65, whose BMI limits are 17 and
  // 32. The answer YES repeats the value of the first option, so the two have to be changed
  // together.
  const insuranceHealthQuestionnaireAddonDisplay: QuestionnaireDisplay = {
    useBmi,
    age: 32,
    bmiValidationCriteria: [{ minimumAge: 18, maximumAge: 65, minimumBMI: 17, maximumBMI: 32 }],
    bmiNotEligibleMessage: 'With this weight and height we can’t insure you, sorry.',
    healthQuestionnaireTitle: 'Is all of this true?',
    healthQuestionnaireDescription: [
      'Within the last five years no doctor has found cancer, a tumour or a heart disease.',
      'I’m not waiting for an operation, nor for the result of an examination.',
      'No insurer has refused to insure my health.',
    ],
    healthQuestionnaireOption: [
      { value: 'YES', label: 'Yes, all of it' },
      {
        value: 'NO',
        label: 'No, not all',
        hasExtended: true,
        extendedLabel: 'Why does it matter?',
        extendedDescription: 'An illness that is known already can’t be insured.',
      },
    ],
    healthQuestionnaireOptionAnswer: 'YES',
    healthQuestionNotEligibleMessage: 'We can only insure who can say yes to all of it.',
  };
  return { type: 'INSURANCE_HEALTH_QUESTIONNAIRE', insuranceHealthQuestionnaireAddonDisplay };
}

/**
 * The latest date of birth is dayAsRecord(0) with no age taken off, so children can be named here,
 * unlike in the forms made from person. There is no earliest date.
 */
function beneficiaries(): ProductAddOnInformation {
  // The percentages are texts in steps of ten: index 0 gives '10' and index 9 gives '100'.
  const insuranceHealthBeneficiaryPersonAddonDisplay: BeneficiaryDisplay = {
    genders: genders.map(({ value, label }) => ({ value, label })),
    relationship: named('Husband or wife', 'Child', 'Parent', 'Brother or sister'),
    maximumDateOfBirth: dayAsRecord(0),
    entitlementPercentage: Array.from({ length: 10 }, (_, index) => `${10 * (index + 1)}`),
  };
  return {
    type: 'INSURANCE_HEALTH_BENEFICIARY_PERSON',
    insuranceHealthBeneficiaryPersonAddonDisplay,
  };
}

function additionalData(...productNames: string[]): ProductAddOnInformation {
  const insuranceAdditionalDataAddonDisplay: AdditionalDataDisplay = { productNames };
  return { type: 'INSURANCE_ADDITIONAL_DATA', insuranceAdditionalDataAddonDisplay };
}

/**
 * Both products with terms put them into the general list, not among the mandatory add-ons.
 */
const terms = (insuranceAddOnProductAddonDisplay: ConsentDisplay): ProductAddOnInformation => ({
  type: 'INSURANCE',
  insuranceAddOnProductAddonDisplay,
});

/**
 * Ends without a slash, because each link appends a path that begins with one.
 */
const insurer = 'https://www.zidov.example';

/**
 * The map gives each document the same icon, so an entry needs only its label and its address.
 * forCancer spreads all of this into its terms and adds the texts of the card and further
 * consents.
 */
const documentList: ConsentDisplay = {
  cardLinkTitle: 'All documents',
  infoType: 'TRAY',
  detailInfo: {
    title: 'Documents of the insurer',
    documents: [
      { label: 'What is insured', documentUrl: `${insurer}/cover.pdf` },
      { label: 'How to claim', documentUrl: `${insurer}/claims.pdf` },
    ].map((document) => ({ ...document, icon: '/host/pictures/products/insurance.svg' })),
  },
};

/**
 * An ordinary text and no template, so the names in braces are not filled in here. forCancer
 * inserts it, placeholders included, into the link of its card title.
 */
const summary =
  'name={BOOKING_CONTACT}&title={BOOKING_CONTACT_TITLE}&born={BIRTHDATE_YEAR}-{BIRTHDATE_MONTH}-{BIRTHDATE_DAY}';

/** The insured person and who pays for them are two. */
const forCancer = (): ProductAddOnsDisplay => ({
  mandatoryProductAddOnInformation: [
    title('Policy holder'),
    policyHolder({ ...person, relationship: 'Husband or wife', useWorkingNow: true }),
    title('Insured person'),
    insuredPerson({ ...person, relationship: 'Husband or wife' }),
    title('Health'),
    questionnaire(true),
    title('Beneficiaries'),
    beneficiaries(),
    title('For the insurer'),
    additionalData('CANCER_PROTECTION'),
  ],
  generalProductAddOnInformation: [
    terms({
      ...documentList,
      needBookingContact: true,
      cardTitle: `<p>I have read the <a href="${insurer}/summary?${summary}">summary of my insurance</a> and agree to <b>the terms</b>.</p>`,
      cardDescription: `<p>What it costs at your age stands in <a href="${insurer}/prices?name={BOOKING_CONTACT}&age={INSURED_AGE}">your price list</a>.</p>`,
      additionalTnC: [
        {
          cardTitle: 'The insurer may ask my doctors about my health.',
          required: true,
          detailInfo: {
            infoType: 'MODAL',
            infoTitle: 'What they ask',
            modalTitle: 'Your doctors are asked',
            modalContent: ['what they have found', 'when they have treated you', 'nothing else'],
          },
        },
        {
          cardTitle: 'The insurer may tell me of other insurance.',
          cardDescription: 'You can take this back at any time.',
          detailInfo: {
            infoType: 'LINK',
            infoTitle: 'Privacy',
            linkUrl: `${insurer}/privacy.pdf`,
          },
        },
      ],
    }),
  ],
});

/**
 * Both people stand under one title, and the gender of the insured child is marked as not
 * editable. There is no general list, so personAddOns supplies an empty one.
 */
const forHealth = (): ProductAddOnsDisplay => ({
  mandatoryProductAddOnInformation: [
    title('Participants'),
    policyHolder({ ...person, relationship: 'Parent' }),
    insuredPerson({ ...person, relationship: 'Child', genderIsEditable: false }),
    questionnaire(false),
  ],
});

/**
 * Here one person holds the policy and is insured, so the only form is the one of the policy
 * holder, under the title of the insured person.
 */
const forLife = (): ProductAddOnsDisplay => ({
  mandatoryProductAddOnInformation: [
    title('Insured person'),
    policyHolder(person),
    questionnaire(true),
    beneficiaries(),
  ],
});

/**
 * Starts from documents and borrows nothing but the default date of birth from person, so this
 * form gets no genders, provinces or limits for the date.
 */
const inVietnam = (): ProductAddOnsDisplay => ({
  mandatoryProductAddOnInformation: [
    title('Insured person'),
    policyHolder({ ...documents, defaultDateOfBirth: person.defaultDateOfBirth }),
  ],
  generalProductAddOnInformation: [
    terms({
      cardTitle: 'I agree to the terms of the insurance.',
      cardLinkTitle: 'Read the terms',
      cardLink: `${insurer}/terms.pdf`,
    }),
  ],
});

/**
 * Holds functions, not finished lists, because personAddOns may push onto the list it receives.
 * Each call builds new arrays; a stored one would grow by an entry with each such request. The
 * undefined in the type makes the caller deal with products that are not in the table.
 */
const products: Record<string, (() => ProductAddOnsDisplay) | undefined> = {
  HEALTH_CANCER: forCancer,
  HEALTH_VENARO_TEKAL: forHealth,
  TERM_LIFE: forLife,
  CANCER_VN: inVietnam,
};

/** What an insurer of lives and health asks. Some customers have to enter a password too. */
export function personAddOns(
  { productType }: InsuranceBookingPageSpec,
  customer: string,
): ProductAddOnsDisplay {
  // A missing product type, or one outside the table, ends in the empty object. The default then
  // steps in, and the answer is an empty general list and no error.
  const { generalProductAddOnInformation = [], ...addOns } = products[productType ?? '']?.() ?? {};
  // For HEALTH_CANCER this customer gets the terms followed by the password entry, while the
  // mandatory add-ons are left out. The same name makes createBooking refuse the first attempt.
  if (customer === 'asked-for-password') {
    generalProductAddOnInformation.push({ type: 'INSURANCE_HEALTH_USER_AUTH' });
    return { generalProductAddOnInformation };
  }
  // The general list has to be put back, because the destructuring above took it out of addOns.
  return { ...addOns, generalProductAddOnInformation };
}
