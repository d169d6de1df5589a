/*
 * Checks both name rules on the same entries, since they treat blanks and full names differently.
 */
import {
  isFirstNameContainsMoreThanOneWord,
  isNameContainsRecurringWords,
} from './travelerNameRules';

// Two blanks in 'Alpha  Beta' give three pieces: the empty one counts for `manyFirst` but is
// dropped before looking for repeats. A full name switches both rules off.
test.each`
  first            | last         | full            | recurs   | manyFirst
  ${'Alpha'}       | ${'Alpha'}   | ${undefined}    | ${false} | ${false}
  ${'Alpha Alpha'} | ${undefined} | ${undefined}    | ${true}  | ${false}
  ${'Alpha Beta'}  | ${'beta'}    | ${undefined}    | ${true}  | ${true}
  ${'Alpha  Beta'} | ${'Gamma'}   | ${undefined}    | ${false} | ${true}
  ${'Alpha '}      | ${'Gamma'}   | ${undefined}    | ${false} | ${true}
  ${'Alpha Alpha'} | ${'Alpha'}   | ${'Alpha Beta'} | ${false} | ${false}
`('first "$first", last "$last", full "$full"', ({ first, last, full, recurs, manyFirst }) => {
  const entry = { travelerForm: { 'name.first': first, 'name.last': last, 'name.full': full } };
  expect(isNameContainsRecurringWords(entry)).toBe(recurs);
  expect(isFirstNameContainsMoreThanOneWord(entry)).toBe(manyFirst);
});
