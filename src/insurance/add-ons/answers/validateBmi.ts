import type { BmiCriterion } from './healthQuestionnaire';

/** A bound that is zero or missing is none. */
const isWithin = (value: number | undefined, minimum?: number, maximum?: number) =>
  value === undefined || ((!minimum || value >= minimum) && (!maximum || value <= maximum));

/** Whether one of the criteria admits somebody of this weight, in kilograms, and height, in centimetres. */
export function validateBmi(
  weight: string | undefined,
  height: string | undefined,
  age: number | undefined,
  criteria: readonly BmiCriterion[] = [],
): boolean {
  const bmi = Number(weight) / (Number(height) / 100) ** 2;
  // Nobody has no height.
  if (!Number.isFinite(bmi)) return false;
  return criteria.some(
    ({ minimumAge, maximumAge, minimumBMI, maximumBMI }) =>
      isWithin(age, minimumAge, maximumAge) && isWithin(bmi, minimumBMI, maximumBMI),
  );
}
