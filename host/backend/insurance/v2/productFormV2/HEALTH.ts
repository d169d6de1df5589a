/*
 * Answers with the limits and texts of a health insurance form: birth dates from 60 to 18 years
 * back, and the default, range and step of the daily cash benefit. The currency of the request
 * decides how the amounts are scaled, and rupiah is taken when it names none.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { HealthFormData } from '@/insurance/life-health/hospital-cash/healthForm';

interface HealthForm {
  data: { currency?: string };
  answer: HealthFormData;
}

/** In thousands of rupiah, or as it is in other currencies. */
export default sample<HealthForm>(({ data: { currency = 'IDR' } }) => {
  // In rupiah money(500) gives 500000, in another currency it stays 500. Default, limits and step
  // all go through here, so they keep one scale.
  const money = (amount: number) => ({
    amount: currency === 'IDR' ? amount * 1000 : amount,
    currency,
  });
  return {
    dateOfBirthMin: dayAsRecord(-60 * 365.25),
    dateOfBirthMax: dayAsRecord(-18 * 365.25),
    dateOfBirthDescription: 'From 18 to 60 years',
    dailyCashBenefitDefaultValue: money(500),
    dailyCashBenefitMin: money(100),
    dailyCashBenefitMax: money(2000),
    dailyCashBenefitStep: money(50),
    dailyCashBenefitDescription:
      'The money is yours for each day in hospital, whatever your other insurance pays.',
    healthDeclarationDescription:
      'I am in good health. In the last two years I was neither in hospital nor treated for a serious illness.',
    citizenDescription:
      'This insurance is for citizens of Indonesia and for foreigners with a residence permit.',
  };
});
