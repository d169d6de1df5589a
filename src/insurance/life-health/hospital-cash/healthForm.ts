import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { PlanListParams } from '@/insurance/shared/planParams';
import { searchFormRequest } from '@/insurance/shared/searchFormRequest';
import { dateToYearMonthDay, type YearMonthDay } from '@/shared/forms/bookingFormUtils';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { type AmountGrid, toGrid } from '../amount/toGrid';

const { trackingAmount } = currencyValueFormatter;

/** What the search for cash in hospital offers. */
export interface HealthFormData {
  dateOfBirthMin?: YearMonthDay;
  dateOfBirthMax?: YearMonthDay;
  dateOfBirthDescription?: string;
  dailyCashBenefitDefaultValue?: CurrencyValue;
  /** Its currency is that of the search. */
  dailyCashBenefitMin?: CurrencyValue;
  dailyCashBenefitMax?: CurrencyValue;
  dailyCashBenefitStep?: CurrencyValue;
  dailyCashBenefitDescription?: string;
  healthDeclarationDescription?: string;
  citizenDescription?: string;
}

/** What the plans are opened with. */
export interface HealthPlanParams extends PlanListParams {
  /** Lets the customer change the cash there too. */
  insuranceForm?: HealthFormData;
}

export const fetchProductForm = searchFormRequest<HealthFormData>('FETCH_UPCOMING_TRIP');

export const getCashGrid = (offer: HealthFormData): AmountGrid => ({
  minValue: trackingAmount(offer.dailyCashBenefitMin),
  maxValue: trackingAmount(offer.dailyCashBenefitMax) || Number.MAX_SAFE_INTEGER,
  step: trackingAmount(offer.dailyCashBenefitStep) || 1,
});

/** The cash for a day that a link asks for; only one that names both is taken. */
export function readLinkedCash(params: object | undefined): Required<CurrencyValue> | undefined {
  const { currency = '', dailyCashBenefit = '' } = (params ?? {}) as Record<
    string,
    string | undefined
  >;
  const amount = Number(dailyCashBenefit);
  const isGiven =
    /^[A-Z]{3}$/i.test(currency) && dailyCashBenefit.trim() && Number.isFinite(amount);
  return isGiven ? { currency: currency.toUpperCase(), amount } : undefined;
}

/** The amount that the form starts with: that of the link, if it is in the currency of the offer. */
export function getFirstCash(offer: HealthFormData, linked?: CurrencyValue): number {
  const { dailyCashBenefitDefaultValue: usual } = offer;
  const first = linked && linked.currency === usual?.currency ? linked : usual;
  return toGrid(trackingAmount(first), getCashGrid(offer));
}

/** What the fields hold. */
export interface HealthSearch {
  dateOfBirth: Date;
  dailyCashBenefit: number;
  /** The declaration, once it was touched. */
  tncCheckbox?: boolean;
}

export const getHealthSpec = (
  offer: HealthFormData,
  { dateOfBirth, dailyCashBenefit }: HealthSearch,
): NonNullable<InsuranceProductSpec['insuranceSpecHealth']> => ({
  dateOfBirth: dateToYearMonthDay(dateOfBirth),
  dailyCashBenefit: { amount: dailyCashBenefit, currency: offer.dailyCashBenefitMin?.currency },
});
