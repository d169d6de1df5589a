/*
 * Answers with one fixed life insurance renewal, whatever the request holds. Its only price comes
 * first in `pricingItems`, where the caller looks for the plan's total. The dates lie 364 days
 * apart, a year with both ends counted.
 */
import { dayInWords, sample } from '@host/sample';
import type { RenewalReview } from '../renewalReview';

export default sample<RenewalReview>(() => ({
  renewalStatus: 'OK',
  productType: 'LIFE',
  planId: 4801,
  productIcon: '/host/pictures/benefits/people.svg',
  productTypeName: 'Life Insurance',
  personName: 'Sari Wulandari',
  personBirthdate: '14 May 1991',
  startDate: dayInWords(42),
  endDate: dayInWords(406),
  planLogo: '/host/pictures/insurers/venaro.svg',
  productName: 'Life 500',
  planBenefitList: [
    {
      benefitType: 'DEATH',
      benefitLogo: '/host/pictures/benefits/people.svg',
      benefitTitle: 'For your family',
      benefitSubtitle: '<p><b>Rp 500.000.000</b></p>',
    },
  ],
  pricingItems: [
    { label: 'Life 500', price: { currencyValue: { amount: 1_150_000, currency: 'IDR' } } },
  ],
}));
