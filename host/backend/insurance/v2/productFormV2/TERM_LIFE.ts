/*
 * Answers with the term life form: its texts, a default date of birth 30 years back and the
 * occupations to choose from. The options are built from the shared occupations, joined by key
 * with the descriptions and pictures kept here.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { TermLifeFormData } from '@/insurance/life-health/termLife/termLifeForm';
import { healthConsent, occupations } from '../../lifeQuestions';

/**
 * Needs a key for each entry of occupations. The record is typed by string, so a forgotten one
 * still compiles and leaves its option without a description.
 */
const descriptions: Record<string, string> = {
  OFFICE: 'Most of the day at a desk, in a shop or in a classroom.',
  FIELD: 'On building sites, in workshops and on farms, or with machines that can hurt.',
  DRIVER: 'Cars, lorries, buses and motorcycles, for others or for a parcel service.',
};

/**
 * DRIVER becomes /host/pictures/benefits/car.svg. An occupation without an entry would get a path
 * that ends in undefined.
 */
const pictures: Record<string, string> = {
  OFFICE: 'benefits/home.svg',
  FIELD: 'benefits/fire.svg',
  DRIVER: 'benefits/car.svg',
};

/**
 * OFFICE has to stay a key of occupations, or the default would match none of the options.
 */
export default sample<{ answer: TermLifeFormData }>(() => ({
  productName: 'Venaro Rencana Aksi',
  productDescription: 'For a year at a time, and for those who count on you.',
  citizenDescription: 'For citizens of Indonesia, and for foreigners with a residence permit',
  insurerLogo: '/host/pictures/insurers/venaro-small.svg',
  dateOfBirthDefaultValue: dayAsRecord(-30 * 365.25),
  dateOfBirthDescription: 'From 18 to 60 years',
  defaultOccupation: 'OFFICE',
  occupationOptions: Object.entries(occupations).map(([value, label]) => ({
    value,
    label,
    icon: `/host/pictures/${pictures[value]}`,
    description: descriptions[value],
  })),
  contacts: [
    { contactValue: '+62 21 5550 0177' },
    { contactValue: 'life@insurance.quorvanta.example' },
  ],
  noticeInformation:
    'The premium holds for <b>one year</b>. It rises with the age of the insured person.',
  consentForm: healthConsent,
}));
