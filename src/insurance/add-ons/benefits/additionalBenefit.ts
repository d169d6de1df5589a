import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { getText } from '@/localisation/i18nFacade';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

export const ADDITIONAL_BENEFIT_TYPES = {
  /** Is chosen or not. */
  CHECKBOX: 'CHECKBOX',
  /** If it is chosen, then with one of several options. */
  OPTIONS: 'OPTIONS',
} as const;

type Id = string | number;

/** A cover that can be added to a plan. */
export interface AdditionalBenefitOption {
  /** Of one group there is one choice at most. */
  groupId?: Id;
  /** Unknown ones aren't offered. */
  type?: keyof typeof ADDITIONAL_BENEFIT_TYPES | (string & {});
  title?: string;
  /** HTML. */
  subtitle?: string;
  icon?: string;
  /** Whether it is chosen at first. */
  isChecked?: boolean;
  /** Whether the customer may choose it, and leave it out again. */
  isEditable?: boolean;
  optionData?: {
    /** These two only of a benefit without options. */
    id?: Id;
    price?: CurrencyValue;
    description?: string;
    options?: BenefitChoice[];
    /** The id of the option with which the benefit is chosen; else it is the first one. */
    defaultValue?: Id;
    /** HTML, above the options. */
    optionsDescription?: string;
  };
}

/** What is booked and paid: an option of a benefit, or the benefit itself if it has none. */
interface BenefitChoice {
  id?: Id;
  title?: string;
  subtitle?: string;
  price?: CurrencyValue;
}

export interface AdditionalBenefitData {
  insuranceAdditionalBenefitOptions?: AdditionalBenefitOption[];
}

export interface AdditionalBenefitRequest {
  productType?: string;
  productSubType?: string | null;
  currency?: string;
  insuranceProductSpec?: InsuranceProductSpec;
  insurancePlanId?: Id;
}

export const fetchAdditionalBenefit = insuranceRequest<
  AdditionalBenefitRequest,
  AdditionalBenefitData
>('FETCH_ADDITIONAL_BENEFIT', '/v2/additionalBenefit');

export interface AdditionalBenefitSelection {
  benefitGroupId?: Id;
  benefitId?: Id;
  benefitData: AdditionalBenefitOption;
}

/** Empty when the benefit can't be chosen at all. */
export function listChoices({ type, optionData }: AdditionalBenefitOption): BenefitChoice[] {
  const { id, price, options } = optionData ?? {};
  if (type === ADDITIONAL_BENEFIT_TYPES.OPTIONS) return options ?? [];
  return type === ADDITIONAL_BENEFIT_TYPES.CHECKBOX ? [{ id, price }] : [];
}

export function getDefaultChoice(benefit: AdditionalBenefitOption): BenefitChoice | undefined {
  const choices = listChoices(benefit);
  return choices.find(({ id }) => id === benefit.optionData?.defaultValue) ?? choices[0];
}

/** Of an option also the title, of a benefit by itself only the price. */
export const getSelectedChoice = ({ benefitData, benefitId }: AdditionalBenefitSelection) =>
  listChoices(benefitData).find(({ id }) => id === benefitId);

export const isFree = (price?: CurrencyValue) => Number(price?.amount ?? Number.NaN) === 0;

export const getPriceText = (price?: CurrencyValue) =>
  isFree(price)
    ? getText('ins_additional_benefit_price_free')
    : currencyValueFormatter.format(price);
