/*
 * Builds a response that holds nothing but the counts, and stored data that holds the travelers,
 * then checks which position is reported.
 */
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import { stdBookingReducer } from '@/shared/store/stdBookingReducer';
import { findTravelerFault } from './travelerSlots';

const person = (first?: string, last?: string): TravelerFormData => ({
  travelerForm: { 'name.first': first, 'name.last': last },
});
/**
 * `nameless` is a stored traveler without a name, which is different from an empty place.
 */
const [ayu, bima, nameless] = [person('Ayu', 'Lestari'), person('Bima', 'Pratama'), person()];
/**
 * The same name as `ayu`, but written in one field: the comparison has to work on the formatted
 * name.
 */
const fullAyu = { travelerForm: { 'name.full': 'Ayu Lestari' } };

// Positions run on across the types: with two adults at 0 and 1, the child stands at 2. Counts may
// be strings, an unreadable one is 0, and entries beyond the count are ignored.
test.each`
  counts                              | adults                  | children     | position     | why
  ${{ adultCount: 2, childCount: 1 }} | ${[ayu]}                | ${[bima]}    | ${1}         | ${'the second adult is missing'}
  ${{ adultCount: 1, childCount: 1 }} | ${[ayu]}                | ${[]}        | ${1}         | ${'the child is missing'}
  ${{ adultCount: '2' }}              | ${[undefined, ayu]}     | ${[]}        | ${0}         | ${'the first place is empty'}
  ${{ adultCount: 2, childCount: 1 }} | ${[ayu, bima]}          | ${[fullAyu]} | ${2}         | ${'the child bears the name of an adult'}
  ${{ adultCount: 2 }}                | ${[nameless, nameless]} | ${[]}        | ${undefined} | ${'nobody has a name'}
  ${{ adultCount: 1 }}                | ${[ayu, ayu]}           | ${[]}        | ${undefined} | ${'one more is stored than asked for'}
  ${{ adultCount: 'x' }}              | ${[]}                   | ${[]}        | ${undefined} | ${'nobody travels'}
`('position $position is at fault: $why', ({ counts, adults, children, position }) => {
  // The reducer called without arguments supplies the rest of the data.
  const data = {
    ...stdBookingReducer(),
    bookingTraveler: { adultFormData: adults, childFormData: children, infantFormData: [] },
  };
  const response = { travelerDetails: { travelerFormSpec: counts } };
  expect(findTravelerFault(response, data)?.position).toBe(position);
});
