/*
 * Turns a fixed family into suggestions for the traveler forms. Each person becomes an entry with
 * a text to pick and the values for the other fields, whose keys have to equal the field ids in
 * personForms. The booking page and the traveler picker hand out this same object.
 */
import type { TravelerPickerAutoFill } from '@/booking-form/bookingRecords';

/**
 * The relation is only shown below the name to pick; no field is filled from it.
 */
interface Person {
  title: string;
  first: string;
  last: string;
  relation: string;
  birthDate: { day: number; month: number; year: number };
  passport: string;
}

const year = new Date().getFullYear();

/**
 * Birth years count back from the current one, so each person keeps fitting a form: the child,
 * seven years back, stays within the 2 to 11 years of the child form.
 */
const family: Person[] = [
  {
    title: 'MRS',
    first: 'Ayu',
    last: 'Lestari',
    relation: 'You',
    birthDate: { day: 14, month: 3, year: year - 34 },
    passport: 'B7719025',
  },
  {
    title: 'MR',
    first: 'Bima',
    last: 'Pratama',
    relation: 'Travelled with you in May',
    birthDate: { day: 2, month: 11, year: year - 36 },
    passport: 'A2203381',
  },
  {
    title: 'MISS',
    first: 'Kirana',
    last: 'Pratama',
    relation: 'Child',
    birthDate: { day: 21, month: 6, year: year - 7 },
    passport: 'C5520174',
  },
];

/** The travelers of an account, suggested where a first name is entered. */
export const suggestedTravelers: TravelerPickerAutoFill = {
  'name.first': {
    type: 'AUT',
    list: family.map(({ title, first, last, relation, birthDate, passport }) => ({
      value: first,
      picker: { primaryText: `${first} ${last}`, secondaryText: relation },
      autoFill: {
        title: { type: 'VAL', value: title },
        'name.last': { type: 'VAL', value: last },
        birthDate: { type: 'VAL', value: birthDate },
        nationality: { type: 'VAL', value: 'ID' },
        'travelerID.number': { type: 'VAL', value: passport },
        'travelerID.expirationDate': { type: 'VAL', value: { day: 30, month: 4, year: year + 4 } },
      },
    })),
  },
};
