/*
 * Answers with the choices of a life insurance form: the periods of coverage and a default date of
 * birth 18 years back. The customer one-choice gets a single period, others get three.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { LifeFormData } from '@/insurance/life-health/life/lifeForm';

/**
 * The label follows the number, Year for 1 and Years for 5, while coveragePeriod is YEAR for both.
 */
const years = (coverageDuration: number) => ({
  coverageDuration,
  coveragePeriod: 'YEAR',
  coveragePeriodLabel: coverageDuration > 1 ? 'Years' : 'Year',
});

export default sample<{ answer: LifeFormData }>(({ customer }) => ({
  productType: 'LIFE',
  coveragePeriods: customer === 'one-choice' ? [years(1)] : [years(1), years(5), years(10)],
  coveragePeriodDescription: 'The price stays the same for as long.',
  dateOfBirthDefaultValue: dayAsRecord(-18 * 365.25),
  dateOfBirthDescription: 'From 18 to 60 years',
  citizenDescription:
    'This insurance is for citizens of Indonesia and for foreigners with a residence permit.',
}));
