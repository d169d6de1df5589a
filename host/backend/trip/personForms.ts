/*
 * Describes, as trees of nodes, the forms that ask for a contact, an insured person or a traveler.
 * Small functions build single fields, constants group fields that belong together, and form()
 * puts a choice of them under one root. All of it is built once, when the module loads, and the
 * forms share their field objects, so a change to one object shows in several forms. The field ids
 * are also the keys by which suggestedTravelers fills in values.
 */
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';

/**
 * Details are spread last, so an id, componentName or type among them would replace the one set
 * here.
 */
const field = (id: string, componentName: string, details: object): ViewDescriptionNode => ({
  id,
  componentName,
  type: 'FIELD',
  ...details,
});

const required = (message: string) => ({ type: 'required', message });
const onlyLetters = { type: 'alphabeticOnly', message: 'Only letters and spaces' };

/**
 * Each pair becomes one option: ['MR', 'Boy'] is shown as Boy and has the value MR.
 */
const salutation = (...options: [value: string, label: string][]) =>
  field('title', 'SelectField', {
    title: 'Title',
    buttonText: 'Choose',
    primaryButtonText: '',
    options: options.map(([value, label]) => ({ value, label })),
    validations: [required('Please choose a title')],
  });

/**
 * A list, to be spread into the forms of contacts and travelers. The insurance forms take fullName
 * instead and so have no field name.first to hang suggestions on.
 */
const names = [
  field('name.first', 'InputField', {
    label: 'First and middle name',
    helperText: 'As in the passport, without titles',
    keyboard: 'NAME',
    maxChar: '40',
    validations: [required('Please enter the first name'), onlyLetters],
  }),
  field('name.last', 'InputField', {
    label: 'Family name',
    helperText: 'Without one, repeat the first name',
    keyboard: 'NAME',
    maxChar: '40',
    validations: [required('Please enter the family name'), onlyLetters],
  }),
];

/** Insurers keep a name as one text. */
const fullName = field('name.full', 'InputField', {
  label: 'Full name',
  helperText: 'As on the ID card',
  keyboard: 'NAME',
  maxChar: '80',
  validations: [required('Please enter the full name'), onlyLetters],
});

const reachability = [
  field('phoneNumber', 'PhoneNumberField', {
    label: 'Mobile number',
    validations: [required('Please enter the mobile number')],
  }),
  field('emailAddress', 'InputField', {
    label: 'E-mail',
    keyboard: 'EMAIL',
    validations: [
      required('Please enter the e-mail address'),
      { type: 'email', message: 'Please check the e-mail address' },
    ],
  }),
];

/** The years between which somebody of an age was born. */
function birthDate(youngest: number, oldest: number) {
  // Calendar years count here, not birthdays. In 2026 birthDate(2, 11) runs from the start of 2015
  // to the end of 2024, and birthDate(12, 100) ends with 2014, so the ranges of child and adult
  // neither overlap nor leave a gap.
  const year = new Date().getFullYear();
  return field('birthDate', 'DateField', {
    label: 'Date of birth',
    minDate: { year: year - oldest, month: 1, day: 1 },
    maxDate: { year: year - youngest, month: 12, day: 31 },
    validations: [required('Please enter the date of birth')],
  });
}

/**
 * The hidden field sends a fixed type along with the number. The expiry date may lie up to ten
 * years ahead, which leaves room for the four years that suggestedTravelers fills in.
 */
const passport = [
  field('nationality', 'CountryField', {
    title: 'Nationality',
    validations: [required('Please choose the nationality')],
  }),
  field('travelerID.type', 'HiddenField', { value: 'PASSPORT' }),
  field('travelerID.number', 'InputField', {
    label: 'Passport number',
    maxChar: '12',
    validations: [
      required('Please enter the passport number'),
      { type: 'alphanumericOnly', message: 'Only letters and digits' },
    ],
  }),
  field('travelerID.expirationDate', 'DateField', {
    label: 'Passport valid until',
    minDate: { year: new Date().getFullYear(), month: 1, day: 1 },
    maxDate: { year: new Date().getFullYear() + 10, month: 12, day: 31 },
    validations: [required('Please enter until when the passport is valid')],
  }),
];

/**
 * The result is a list with a single root, and each form has the same id, travelerForm.
 */
const form = (...children: ViewDescriptionNode[]): ViewDescriptionNode[] => [
  {
    id: 'travelerForm',
    componentName: 'SimpleForm',
    type: 'FORM',
    styleSheet: { backgroundColor: '#ffffff', padding: 16 },
    children,
  },
];

/**
 * The value MISS reads Ms. here and Girl in the next constant, so the value alone does not tell an
 * adult from a child.
 */
const grownUp = salutation(['MR', 'Mr.'], ['MRS', 'Mrs.'], ['MISS', 'Ms.']);
const young = salutation(['MR', 'Boy'], ['MISS', 'Girl']);

/** The forms in which a booking asks for people. */
export const personForms = {
  contact: form(grownUp, ...names, ...reachability),
  insuranceContact: form(grownUp, fullName, ...reachability),
  insured: form(grownUp, fullName, birthDate(18, 100)),
  insuredChild: form(young, fullName, birthDate(0, 17)),
  adult: form(grownUp, ...names, birthDate(12, 100), ...passport),
  child: form(young, ...names, birthDate(2, 11), ...passport),
  infant: form(young, ...names, birthDate(0, 1), ...passport),
};
