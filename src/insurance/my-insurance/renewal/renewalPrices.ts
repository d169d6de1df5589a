import { UserProviderModule } from '@/platform/UserProviderModule';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { PolicyAccessories, PricingItem, Protection } from './renewalReview';

const { add, format } = currencyValueFormatter;

/** Whether a review says what the plan costs, which stands before duties and the like. Else nothing can be booked. */
export const isPriced = ([plan]: PricingItem[] = []) => format(plan?.price?.currencyValue) !== '';

/** What the plan costs without protections. */
export const getPlanPrice = (pricingItems: PricingItem[] = []): CurrencyValue =>
  add(...pricingItems.map(({ price }) => price?.currencyValue ?? {}), {
    amount: 0,
    currency: UserProviderModule.getCurrency(),
  });

/** The price of protections, which is in the currency of the plan's if it has none of its own. */
export const getTotalAdditionalBenefitPrice = (
  options: Protection[],
  planPrice: CurrencyValue,
): CurrencyValue =>
  add(
    { amount: 0, currency: options[0]?.currency },
    ...options.map(({ optionData }) => optionData?.price ?? {}),
    { amount: 0, currency: planPrice.currency },
  );

/** The price of the plan with these protections. */
export const getTotalPrice = (planPrice: CurrencyValue, options: Protection[]): CurrencyValue =>
  add(planPrice, getTotalAdditionalBenefitPrice(options, planPrice));

export const getAdditionalBenefitSelected = (items: Protection[] = []) =>
  items.filter(({ isChecked }) => isChecked === true);

export const getAccessoriesSelected = ({ accessories = [] }: PolicyAccessories) =>
  accessories.filter(({ selected }) => selected === true);
