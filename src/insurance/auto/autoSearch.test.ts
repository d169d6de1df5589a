import { readLastSearch } from './autoSearch';
import { emailRule, phoneNumberRule } from './contactRules';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 2, 3, 12) }));
afterEach(() => jest.useRealTimers());

const car = {
  providerId: 'ZIDOV',
  year: '2020',
  brand: 'NUVO',
  model: { value: 'X', label: 'X 1.5' },
  plateRegion: { value: 'B', label: 'B (Jakarta)' },
  customer: {},
};
const on = (day: number, more = {}) => ({
  insuranceSpecAuto: { ...car, policyStartDate: { year: 2027, month: 3, day }, ...more },
});
const offer = { providerId: 'ZIDOV', yearOptions: [{ value: 2020, label: 'Year 2020' }] };
const restored = {
  year: offer.yearOptions[0],
  brand: { value: 'NUVO', label: 'NUVO' },
  model: car.model,
  plate: car.plateRegion,
};

test.each([
  { what: 'nothing kept', stored: null, result: {} },
  {
    what: 'a start today',
    stored: on(3),
    result: { ...restored, policyStartDate: new Date(2027, 2, 3) },
  },
  { what: 'a start in the past', stored: on(2), result: restored },
  {
    what: 'a year that is no longer offered',
    stored: on(2, { year: 2004 }),
    result: { ...restored, year: { value: '2004', label: '2004' } },
  },
  {
    what: 'neither year nor brand',
    stored: on(2, { year: undefined, brand: undefined }),
    result: { model: car.model, plate: car.plateRegion },
  },
  {
    what: 'a customer who asked for a call',
    stored: on(2, { customer: { name: 'Sari' } }),
    result: { ...restored, name: 'Sari' },
  },
  { what: 'another insurer', stored: on(3, { providerId: 'LINTAS' }), result: {} },
  { what: 'no insurer', stored: on(3, { providerId: undefined }), form: {}, result: {} },
])('of a last search with $what comes back what still counts', ({ stored, form, result }) => {
  expect(readLastSearch(stored, form ?? offer)).toEqual(result);
});

const PHONE = 'Phone number is invalid';
const EMAIL = 'not a valid email';

test.each([
  [phoneNumberRule, '+62 812-3456-7890', undefined],
  [phoneNumberRule, '12345', PHONE],
  [phoneNumberRule, '081234567x', PHONE],
  [phoneNumberRule, 'home 0812345', undefined],
  [emailRule, 'sari.w+1@mail.example.co', undefined],
  [emailRule, 'sari@example.museums', EMAIL],
  [emailRule, 'sari@example', EMAIL],
])('%p says of %j: %p', (rule, text, message) => {
  expect(rule(text)).toBe(message);
});
