import type { SpeedyPlan } from '@/insurance/shared/speedyAnswers';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

const { add, format, trackingAmount } = currencyValueFormatter;

const multiply = (value: CurrencyValue | undefined, count: number): CurrencyValue => ({
  amount: trackingAmount(value) * count,
  currency: value?.currency,
});

/** What a plan costs for all whom it insures. */
export const getCharge = ({ price, numOfUnit = 1 }: SpeedyPlan): CurrencyValue =>
  multiply(price?.currencyValue, numOfUnit);

/** In the currency of the first plan. */
export const getTotal = (plans: SpeedyPlan[]) => add(...plans.map(getCharge));

/** The price of some units, and what they cost before a discount. */
export function formatPrices({ price, basePrice }: SpeedyPlan, units = 1) {
  const before = multiply(basePrice?.currencyValue, units);
  return {
    price: format(multiply(price?.currencyValue, units)),
    basePrice: trackingAmount(before) > 0 ? format(before) : undefined,
  };
}
