/*
 * Turns the premium prices of an offered plan into the list of ways to pay. The plan comes from
 * `memory.insurancePlans`, which the handlers of plan lists and of the renewal review fill, so one
 * of them has to run first. The texts around the list are the same for each plan.
 */
import { sample } from '@host/sample';
import type { InsurancePaymentDetail } from '@/insurance/plans/fetchPaymentDetail';
import type { OfferedInsurance } from '../../trip/insuranceBookingPage';

interface PaymentOptions {
  data: { insurancePlanId?: string | number };
  answer: InsurancePaymentDetail;
}

/** By the number of payments a year. */
const ways: Record<number, [name: string, ...details: string[]] | undefined> = {
  1: ['Once a year', 'The lowest price in all'],
  4: ['Every quarter', '4 payments, the first one today'],
  12: ['Every month', '12 payments, the first one today', 'Only with a credit card'],
};

/** The ways to pay that the plan was offered with. */
export default sample<PaymentOptions, OfferedInsurance>(({ data, memory }) => {
  // Without a remembered plan, or without `premiumPrices` on it, `paymentOptions` is undefined and
  // only the texts are sent.
  const plan = memory.insurancePlans?.find(({ planId }) => planId === data.insurancePlanId);
  return {
    paymentInstructionsTitle: 'Pay in instalments',
    paymentInstructions:
      '<p>You pay the <b>first instalment today</b>. The insurance begins on the day that you choose.</p>',
    paymentInstructionDescriptionMore:
      '<p>Each further instalment is taken from the same card on the same day of the month. We write to you three days before.</p><p>If a payment fails, you have <b>14 days</b> to pay it in another way. After that the insurance ends.</p>',
    selectPaymentPlanTitle: 'Choose how to pay',
    selectPaymentPlanSubTitle: 'You can change it once a year',
    paymentOptions: plan?.premiumPrices?.map(({ price, paymentFrequency = 1 }, index) => {
      // A frequency of 4 gives the name "Every quarter" and one detail. One that `ways` lacks,
      // such as 2, gives no name and an empty list of details.
      const [name, ...details] = ways[paymentFrequency] ?? [];
      return {
        insurancePlanPaymentOptionId: index + 1,
        paymentFrequencyUnitType: name,
        paymentFrequencyDetails: details,
        paymentFrequency,
        price,
      };
    }),
  };
});
