/*
 * Puts one form answer into words by looking up a function for its type. Types without a function,
 * and answers whose field is missing, both end as an empty string, so callers can draw the result
 * without a check.
 */
import type { ReusableComponentType } from '@/insurance/product-form/ReusableComponent';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import { dateUtils } from '@/shared/dates/dateUtils';
import { specificDateToDate, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';

type Describe = (answer: ReusableComponentAnswer) => string | undefined;

/**
 * Pads with a zero on the left: 5 becomes "05", while 21 stays as it is.
 */
const twoDigits = (number: number) => `${number}`.padStart(2, '0');

const dropdown: Describe = ({ dropdownAnswer }) => dropdownAnswer?.label;

/** Kinds that aren't here hold nothing to read. */
const descriptions: { [Type in ReusableComponentType]?: Describe } = {
  TEXT: ({ inputFieldAnswer }) => inputFieldAnswer,
  AIRPORT: ({ airportAnswer }) => airportAnswer,
  CHECKBOX: ({ checkboxAnswer }) => checkboxAnswer?.map(({ label }) => label).join(', '),
  DATE: ({ dateAnswer }) =>
    dateAnswer && dateUtils.formatDate(yearMonthDayToDate(dateAnswer), 'd MMM yyyy'),
  // The check is on the whole object, not on its numbers, so midnight still reads "00:00".
  TIME: ({ timeAnswer }) =>
    timeAnswer && `${twoDigits(timeAnswer.hour)}:${twoDigits(timeAnswer.minute)}`,
  DATE_TIME: ({ dateTimeAnswer }) =>
    dateTimeAnswer && dateUtils.formatDate(specificDateToDate(dateTimeAnswer), 'd MMM yyyy, HH:mm'),
  RADIO: ({ radioAnswer }) => radioAnswer?.label,
  DROPDOWN: dropdown,
  DROPDOWN_COUNTRIES: dropdown,
  DROPDOWN_NESTED: dropdown,
  // Shows the last part of each path: "claims/1/a.jpg" becomes "a.jpg". A file without a path
  // leaves an empty place between the commas.
  FILE: ({ fileAnswer }) => fileAnswer?.map(({ path }) => path?.split('/').at(-1)).join(', '),
  // A number that was left out may still have its code.
  PHONENUMBER: ({ phoneNumberAnswer: { countryCode = '', phoneNumber } = {} }) =>
    phoneNumber && `${countryCode}${phoneNumber}`,
};

/** An answer in words, or an empty text. */
export const describeAnswer: (answer: ReusableComponentAnswer) => string = (answer) =>
  descriptions[answer.type]?.(answer) ?? '';

/** The answer to the question of this id, in words. */
export function getValueDisplay(
  id: string | undefined,
  answers: readonly ReusableComponentAnswer[],
): string {
  // If an id occurs twice, the first answer counts.
  const answer = answers.find((candidate) => candidate.id === id);
  return answer ? describeAnswer(answer) : '';
}
