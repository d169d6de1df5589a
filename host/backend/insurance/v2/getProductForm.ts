/*
 * Answers with the questions of a product form. A form that readProductForm finds for the request
 * comes first; otherwise a general form is sent that holds an example of many kinds of question,
 * together with a consent form for being called. The general questions are built by a function at
 * each request, because several have day limits from dayAsRecord that would go stale if they were
 * worked out once at load. The consent form has no dates and can stay a constant.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { ProductFormData } from '@/insurance/product-form/productFormActions';
import type { ReusableComponent } from '@/insurance/product-form/ReusableComponent';
import { readProductForm } from '../readProductForm';

/**
 * Neither field of data is read here: the whole request is handed to readProductForm, and the
 * general form is the same for any product type.
 */
interface GetProductForm {
  data: { productType: string; productSubType?: string };
  answer: ProductFormData;
}

/**
 * Used both for the choices of a question and for a default value, so that a default such as ID
 * with 'Indonesia' has the same shape as a choice. The FAMILY choice spreads the result to add its
 * longer description. The shares from 0 to 100 bypass this helper, as they have a value and no
 * label.
 */
const option = (value: string, label: string) => ({ value, label });

/**
 * Used twice in the form: as the choices of the branch question, and by position in the
 * nestedValue of the city question. The order therefore matters: 0 goes with JAKARTA, 1 with
 * BANDUNG and 2 with SURABAYA. Choosing BANDUNG yields postal code 40115 and the branch BDG. The
 * keys of nestedValue must equal the city values, and the names inside it, postalCode and branch,
 * are the ids of the questions that follow the city. The branch question is disabled, so its value
 * is meant to come from there.
 */
const branches = [
  option('JKT', 'Jakarta Pusat'),
  option('BDG', 'Bandung Wetan'),
  option('SBY', 'Surabaya Gubeng'),
];

/** Every kind of question, as one product or another asks it. */
const components = (): ReusableComponent[] => [
  {
    id: 'aboutYou',
    fieldType: 'LABEL',
    title: 'About You',
    microcopy: 'Please answer as your identity card does.',
    field: { fontSize: '20', color: '#03121A', marginTop: '8' },
  },
  {
    id: 'fullName',
    title: 'Full Name',
    fieldType: 'TEXT',
    isMandatory: true,
    isEnabled: true,
    microcopy: 'Without titles',
    field: { type: 'ALPHABETIC', minChars: 4, maxChars: 40 },
  },
  {
    id: 'phone',
    fieldType: 'PHONENUMBER',
    isMandatory: true,
    isEnabled: true,
    microcopy: 'We call only about this policy.',
    field: { defaultCountryCode: '+62' },
  },
  {
    id: 'dateOfBirth',
    title: 'Date of Birth',
    fieldType: 'DATE',
    isMandatory: true,
    isEnabled: true,
    field: { type: 'DEFAULT', maxDate: dayAsRecord(-17 * 365) },
  },
  {
    id: 'nationality',
    title: 'Nationality',
    fieldType: 'DROPDOWN_COUNTRIES',
    isEnabled: true,
    field: { countryListId: 'NATIONALITY', defaultValue: option('ID', 'Indonesia') },
  },
  {
    id: 'occupation',
    title: 'Occupation',
    fieldType: 'DROPDOWN',
    isMandatory: true,
    isEnabled: true,
    field: {
      type: 'TRAY',
      options: [
        option('OFFICE', 'Office work'),
        option('OUTDOOR', 'Work outdoors'),
        option('NONE', 'No work at present'),
      ],
    },
  },
  {
    id: 'hospital',
    title: 'Nearest Hospital',
    fieldType: 'DROPDOWN_ALERT',
    isEnabled: true,
    field: {
      type: 'PAGE',
      options: [
        option('RSCM', 'RSUPN Dr. Cipto Mangunkusumo'),
        option('RSHS', 'RSUP Dr. Hasan Sadikin'),
        option('RSDS', 'RSUD Dr. Soetomo'),
      ],
      alertComponent: {
        alertType: 'INFO',
        title: 'Partner hospitals',
        description: 'They treat you without a payment in advance.',
      },
    },
  },
  {
    id: 'city',
    title: 'City',
    fieldType: 'DROPDOWN_NESTED',
    isMandatory: true,
    isEnabled: true,
    microcopy: 'Postal code and branch follow it.',
    field: {
      type: 'TRAY',
      options: [
        option('JAKARTA', 'Jakarta'),
        option('BANDUNG', 'Bandung'),
        option('SURABAYA', 'Surabaya'),
      ],
      nestedValue: {
        JAKARTA: { postalCode: '10310', branch: branches[0] },
        BANDUNG: { postalCode: '40115', branch: branches[1] },
        SURABAYA: { postalCode: '60281', branch: branches[2] },
      },
    },
  },
  {
    id: 'postalCode',
    title: 'Postal Code',
    fieldType: 'TEXT',
    isEnabled: true,
    field: {
      type: 'NUMERIC',
      regex: '^\\d{5}$',
      regexErrorMessage: 'A postal code has five digits',
    },
  },
  {
    id: 'branch',
    title: 'Branch',
    fieldType: 'DROPDOWN',
    isEnabled: false,
    field: { type: 'PAGE', options: branches },
  },
  {
    id: 'plan',
    title: 'Who is to be insured?',
    fieldType: 'RADIO',
    isMandatory: true,
    isEnabled: true,
    field: {
      options: [
        option('SELF', 'Only me'),
        {
          ...option('FAMILY', 'My family'),
          description: 'Up to five people',
          hasExtended: true,
          extendedDescription:
            'Your spouse and your children up to the age of 25, as long as they live with you.',
        },
      ],
    },
  },
  {
    id: 'history',
    title: 'Which of these apply to you?',
    fieldType: 'CHECKBOX',
    isEnabled: true,
    microcopy: 'Two at most',
    field: {
      maxSelected: 2,
      options: [
        option('SMOKER', 'I smoke'),
        option('SURGERY', 'I had surgery in the last five years'),
        option('MEDICINE', 'I take medicine every day'),
      ],
    },
  },
  {
    id: 'share',
    title: 'Share for Your Spouse',
    fieldType: 'DROPDOWN',
    isEnabled: true,
    field: {
      type: 'PICKER_TRAY',
      options: [0, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100].map((value) => ({ value })),
      defaultValue: { value: 50 },
    },
  },
  {
    id: 'callTime',
    title: 'Best Time to Call',
    fieldType: 'TIME',
    isEnabled: true,
    field: { minTime: { hour: 9, minute: 0 }, maxTime: { hour: 17, minute: 0 } },
  },
  {
    id: 'checkUp',
    title: 'Medical Check-up',
    fieldType: 'DATE_TIME',
    isEnabled: true,
    microcopy: 'Within the next two weeks',
    field: {
      minDateTime: { monthDayYear: dayAsRecord(1), hourMinute: { hour: 8, minute: 0 } },
      maxDateTime: { monthDayYear: dayAsRecord(14), hourMinute: { hour: 16, minute: 0 } },
    },
  },
  {
    id: 'startDate',
    title: 'Start of the Policy',
    fieldType: 'DATE',
    isMandatory: true,
    isEnabled: true,
    field: {
      type: 'CALENDAR',
      defaultValue: dayAsRecord(7),
      minDate: dayAsRecord(1),
      maxDate: dayAsRecord(90),
    },
  },
  {
    id: 'airport',
    title: 'Airport',
    fieldType: 'AIRPORT',
    isEnabled: true,
    field: {},
  },
  {
    id: 'travelers',
    title: 'Travelers',
    fieldType: 'TRAVELER',
    isMandatory: true,
    helperText: 'Four at most',
    field: {
      defaultValues: [1, 0, 0],
      minAdult: '1',
      maxAdult: 4,
      maxChild: 3,
      maxInfant: 3,
      maxTotal: 4,
    },
  },
  {
    id: 'travelDates',
    title: 'Travel Dates',
    fieldType: 'TRAVEL_DATE',
    isMandatory: true,
    isEnabled: true,
    field: {
      type: 'CALENDAR',
      departureDateTitle: 'Departure',
      returnDateTitle: 'Return',
      minDepartureDate: dayAsRecord(0),
      maxDepartureDate: dayAsRecord(180),
      maxReturnDate: dayAsRecord(240),
      departureDateHelperText: 'The cover begins at midnight.',
    },
  },
  {
    id: 'documents',
    title: 'Identity Card',
    fieldType: 'FILE',
    isMandatory: true,
    isEnabled: true,
    microcopy: 'Both sides, and a photo of yourself',
    field: { maxFiles: 3 },
  },
];

/**
 * Its questions have ids of their own, callName and callNumber, apart from fullName and phone in
 * the main form, so answers to the two forms don't collide if they are kept together. Both are
 * mandatory. The detail of the terms is HTML, so text added to it needs its own paragraph tags.
 */
const consentForm: ProductFormData['consentForm'] = {
  components: [
    {
      id: 'callName',
      title: 'Name',
      fieldType: 'TEXT',
      isMandatory: true,
      isEnabled: true,
      field: { type: 'ALPHABETIC' },
    },
    {
      id: 'callNumber',
      fieldType: 'PHONENUMBER',
      isMandatory: true,
      isEnabled: true,
      field: { defaultCountryCode: '+62' },
    },
  ],
  consentFormTnC: {
    buttonLabel: 'Terms of the call',
    title: 'Terms of the Call',
    detail:
      '<p><b>Who calls?</b></p><p>An agent of the insurer, within one working day.</p><p><b>What for?</b></p><p>To explain this product, and nothing else. You can ask at any time not to be called again.</p>',
  },
};

/**
 * The general form steps in only when readProductForm gives null or undefined. A form with an
 * empty list of questions is still an answer and is sent as it is, which matters for products that
 * have nothing to ask of some customers. The two are not merged either: a form that was found
 * without a consentForm or informationText goes out without them. The questions are built only
 * when the general form is needed.
 */
export default sample<GetProductForm>(
  (request) =>
    readProductForm(request) ?? {
      informationText: 'Your answers go to the insurer alone.',
      components: components(),
      consentForm,
    },
);
