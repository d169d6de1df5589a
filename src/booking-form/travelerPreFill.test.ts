/*
 * Runs the two pre-fill functions on one small form and compares the record they were given,
 * because both change it in place and return nothing.
 */
import { cleanUpPreFillData, enrichPreFillData } from './travelerPreFill';

const field = (id: string, componentName = 'InputField') => ({ id, componentName, type: 'FIELD' });
/**
 * The container has no type and adds nothing to the path, so 'birthPlace' is still found directly
 * under `travelerForm`.
 */
const form = [
  {
    id: 'travelerForm',
    componentName: 'SimpleForm',
    type: 'FORM',
    children: [
      field('name.first'),
      { componentName: 'VerticalContainer', children: [field('birthPlace'), field('nationality')] },
      field('travelerID.type', 'HiddenField'),
      field('code', 'HiddenField'),
    ],
  },
];

test('the values of hidden fields are cleared, those that are seen stay', () => {
  const preFill = {
    travelerForm: { 'name.first': 'Ayu', 'travelerID.type': 'KTP', code: '' },
    other: { code: 7 },
  };
  cleanUpPreFillData(preFill, form);
  // `toStrictEqual` tells undefined from an empty string: the hidden type is cleared, while the
  // empty code counts as no value and is left alone.
  expect(preFill).toStrictEqual({
    travelerForm: { 'name.first': 'Ayu', 'travelerID.type': undefined, code: '' },
    other: { code: 7 },
  });
});

test('a known person brings along what is still empty', () => {
  const value = (text: string) => ({ type: 'VAL', value: text });
  const person = (name: string, birthPlace: string) => ({
    value: name,
    autoFill: {
      birthPlace: value(birthPlace),
      nationality: value('ID'),
      'travelerID.type': {
        type: 'AUT',
        list: [{ value: 'PASSPORT', autoFill: { code: value('P') } }, { value: 'KTP' }],
      },
    },
  });
  // The nationality entry isn't of type 'AUT', so its matching 'SG' brings nobody along and
  // Singapore is never written.
  const autofill = {
    nationality: { type: 'VAL', list: [person('SG', 'Singapore')] },
    'name.first': { type: 'AUT', list: [person('Bima', 'Bandung'), person('Ayu', 'Bogor')] },
  };
  const preFill = { travelerForm: { 'name.first': 'Ayu', nationality: 'SG' } };
  enrichPreFillData(preFill, autofill, form);
  // The second suggestion matches by name. Its 'ID' doesn't replace 'SG', and of the nested list
  // the first item counts: PASSPORT, which brings its own code 'P'.
  expect(preFill.travelerForm).toEqual({
    'name.first': 'Ayu',
    nationality: 'SG',
    birthPlace: 'Bogor',
    'travelerID.type': 'PASSPORT',
    code: 'P',
  });

  // An empty name identifies nobody, even if a suggestion has an empty value too.
  const stranger = { travelerForm: { 'name.first': '' } };
  enrichPreFillData(stranger, { 'name.first': { type: 'AUT', list: [person('', 'Bali')] } }, form);
  expect(stranger).toEqual({ travelerForm: { 'name.first': '' } });
});

// Surnames are compared trimmed and in lower case, so 'TAN' finds 'Tan' and gets B2. Without a
// surname nothing contradicts the first suggestion, and B1 wins.
test.each`
  first    | last          | passport
  ${'Ayu'} | ${'Lestari '} | ${'B1'}
  ${'Ayu'} | ${'TAN'}      | ${'B2'}
  ${'Ayu'} | ${'Wijaya'}   | ${undefined}
  ${'Ayu'} | ${undefined}  | ${'B1'}
`('$first $last travels with the passport $passport', ({ first, last, passport }) => {
  const value = (text: string) => ({ type: 'VAL', value: text });
  const ayu = (surname: string, number: string) => ({
    value: 'Ayu',
    autoFill: {
      title: { type: 'AUT', list: [{ value: 'MRS', autoFill: { 'name.last': value(surname) } }] },
      code: value(number),
    },
  });
  const autofill = {
    'name.first': { type: 'AUT', list: [ayu('Lestari', 'B1'), ayu('Tan', 'B2')] },
  };
  const preFill = { travelerForm: { 'name.first': first, 'name.last': last } };
  enrichPreFillData(preFill, autofill, form);
  expect(preFill.travelerForm).toEqual({ 'name.first': first, 'name.last': last, code: passport });
});
