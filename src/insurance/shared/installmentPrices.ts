import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { PremiumPrice } from './insurancePlanDetail';

/** All ways to pay stand under the price. */
export const DISPLAY_ALL = 'DISPLAY_ALL';
/** The way is quoted that costs most in the end; so it is when the backend names none. */
export const DISPLAY_HIGHEST_PREMIUM_SUM = 'DISPLAY_HIGHEST_PREMIUM_SUM';
/** The way is quoted whose single payment is the lowest. */
export const DISPLAY_LOWEST_PREMIUM = 'DISPLAY_LOWEST_PREMIUM';

export type InstallmentDisplay =
  typeof DISPLAY_ALL | typeof DISPLAY_HIGHEST_PREMIUM_SUM | typeof DISPLAY_LOWEST_PREMIUM;

/** What the prices of a plan are made of. A plan's details give their `totalPrice` as `price`. */
interface PricedPlan {
  hasInstallment?: boolean;
  installmentDisplay?: string;
  premiumPrices?: PremiumPrice[];
  price?: CurrencyValue;
}

const getPayment = ({ price }: PremiumPrice) => currencyValueFormatter.trackingAmount(price);
const getTotal = (premium: PremiumPrice) => (premium.paymentFrequency ?? 1) * getPayment(premium);

/** The ways to pay in instalments, as far as they say what a payment costs. */
export const getPremiums = ({ hasInstallment, premiumPrices = [] }: PricedPlan): PremiumPrice[] =>
  hasInstallment ? premiumPrices.filter(({ price }) => price?.amount !== undefined) : [];

/** The first of those with the smallest amount. */
const findCheapest = (premiums: PremiumPrice[], getAmount: (premium: PremiumPrice) => number) =>
  premiums.reduce((best, premium) => (getAmount(premium) < getAmount(best) ? premium : best));

/** The way to pay that is quoted beside a plan's price. */
export function handleGetSelectedPremium(plan: PricedPlan): PremiumPrice | undefined {
  const premiums = getPremiums(plan);
  if (premiums.length === 0) return undefined;
  if (plan.installmentDisplay === DISPLAY_LOWEST_PREMIUM) return findCheapest(premiums, getPayment);
  return premiums.reduce((best, premium) => (getTotal(premium) >= getTotal(best) ? premium : best));
}

/** Stands in for the price of a plan that has none of its own, only instalments. */
export function handleGetDisplayedPrice(plan: PricedPlan): CurrencyValue | undefined {
  const premiums = getPremiums(plan);
  const hasOwnPrice = currencyValueFormatter.trackingAmount(plan.price) > 0;
  if (hasOwnPrice || premiums.length === 0) return undefined;
  const cheapest = findCheapest(premiums, getTotal);
  return { amount: getTotal(cheapest), currency: cheapest.price?.currency };
}
