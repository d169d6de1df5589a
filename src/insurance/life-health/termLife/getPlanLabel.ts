import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

/** What events say of a plan that was chosen for a sum. */
export const getPlanLabel = (
  { planId, planName, totalPrice, unitType }: InsurancePlan,
  coverage?: CurrencyValue,
): string =>
  JSON.stringify({
    coverage_amount: coverage?.amount ?? null,
    plan_id: String(planId),
    plan_name: planName,
    price_amount: totalPrice?.amount,
    price_currency: totalPrice?.currency,
    price_time_unit: unitType,
  });
