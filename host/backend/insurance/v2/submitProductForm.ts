/*
 * Turns the answers of a product form into the spec of that product. The entry of specs for the
 * product type picks what it needs through findBirthday, findChoice and getTrip, and its result is
 * spread beside type and subtype. Two customers are turned away before an answer is read.
 */
import { sample } from '@host/sample';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { SubmitFormResult } from '@/insurance/shared/submitForm';

interface SubmitProductForm {
  data: Pick<InsuranceProductSpec, 'productType' | 'productSubType'> & {
    answers: ReusableComponentAnswer[];
  };
  answer: SubmitFormResult;
}

type Answers = ReusableComponentAnswer[];

/**
 * Takes the first answer that has a date, whatever its id, so in a form with several dates the
 * birthday has to come first.
 */
const findBirthday = (answers: Answers) => answers.find(({ dateAnswer }) => dateAnswer)?.dateAnswer;

/**
 * Gives undefined when the question is missing or was not answered from a dropdown.
 */
const findChoice = (answers: Answers, id: string) =>
  answers.find((answer) => answer.id === id)?.dropdownAnswer?.value;

/**
 * Finds both answers by type, not by id. Each is read by position: travelers [2, 1] give numAdult
 * 2 and numChildren 1. The empty objects stand in for a missing answer, so its fields become
 * undefined instead of throwing.
 */
function getTrip(answers: Answers) {
  const { travelDateAnswer: dates } = answers.find(({ type }) => type === 'TRAVEL_DATE') ?? {};
  const { travelerAnswer: travelers } = answers.find(({ type }) => type === 'TRAVELER') ?? {};
  return {
    isInternational: true,
    departureDate: dates?.[0],
    returnDate: dates?.[1],
    numAdult: travelers?.[0],
    numChildren: travelers?.[1],
  };
}

/** What each product makes of the answers. */
const specs: Record<string, ((answers: Answers) => InsuranceProductSpec) | undefined> = {
  FLIGHT: (answers) => ({ insuranceSpecFlight: getTrip(answers) }),
  TERM_LIFE: (answers) => ({
    insuranceSpecTermLife: {
      dateOfBirth: findBirthday(answers),
      termLifeOccupation: findChoice(answers, 'occupation'),
    },
  }),
  CANCER_VN: (answers) => ({ insuranceSpecCancerVN: { dateOfBirth: findBirthday(answers) } }),
  HEALTH_VENARO_TEKAL: (answers) => ({
    insuranceSpecHealthSurgical: {
      dateOfBirth: findBirthday(answers),
      relationship: String(findChoice(answers, 'relationship')),
    },
  }),
};

export default sample<SubmitProductForm>(({ data, customer }) => {
  if (customer === 'refused-form') {
    const errorMessage = 'You must be at least 18 years old to buy this policy.';
    return { status: 'INVALID', errorMessage, userCanSubmit: true };
  }
  // Unlike the refusal above, this one has no message and sets userCanSubmit to false.
  if (customer === 'login-first') return { status: 'INVALID', userCanSubmit: false };
  const { productType = '', productSubType, answers } = data;
  // A product without an entry in specs is valid as well and gets its type and subtype alone. The
  // empty default of productType serves only the lookup; the answer keeps the value from the
  // request.
  return {
    status: 'VALID',
    insuranceProductSpec: {
      productType: data.productType,
      productSubType,
      ...specs[productType]?.(answers),
    },
  };
});
