/*
 * Offers two hospital plans priced from the daily cash in the search, or from IDR 500,000 if none
 * was given. Both plans pay the same for a day and differ in their rate and in the number of days
 * covered.
 */
import { sample } from '@host/sample';
import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';

interface PlanList {
  data: InsurancePlansRequest;
  answer: InsurancePlanListData;
}

/**
 * `rate` is the share of one day's cash that a month costs, and `days` is the yearly limit shown
 * in the benefit.
 */
const offers = [
  { planName: 'Hospital Cash', rate: 0.29, days: 90 },
  { planName: 'Hospital Cash Long', rate: 0.41, days: 180 },
];

/** What a day in hospital pays is what was searched for, and the price follows it. */
export default sample<PlanList>(({ data }) => {
  const cash = data.insuranceProductSpec?.insuranceSpecHealth?.dailyCashBenefit;
  const currency = cash?.currency ?? 'IDR';
  const amount = Number(cash?.amount ?? 500_000);
  return {
    title: 'Hospital Cash',
    subtitle: `${currency} ${amount.toLocaleString('en')} for each day in hospital`,
    productType: 'HEALTH',
    productIcon: '/host/pictures/benefits/medical.svg',
    insurancePlanList: offers.map(({ planName, rate, days }, index) => {
      // Rounded to whole thousands: 510,000 at 0.29 is 147,900 and becomes 148,000. The currency
      // isn't converted, so the same rounding holds for each currency.
      const price = { amount: Math.round((amount * rate) / 1000) * 1000, currency };
      return {
        planId: 4601 + index,
        planName,
        imageLogo: '/host/pictures/insurers/venaro.svg',
        price,
        unitType: '/month',
        totalPrice: price,
        insurancePlanBenefitList: [
          {
            benefitType: 'DAY',
            benefitLogo: '/host/pictures/benefits/medical.svg',
            benefitTitle: 'Each day in hospital',
            benefitSubtitle: `<p><b>${currency} ${amount.toLocaleString('en')}</b>, for up to ${days} days a year</p>`,
          },
        ],
      };
    }),
  };
});
