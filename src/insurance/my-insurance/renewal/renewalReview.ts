import type { AdditionalBenefitOption } from '@/insurance/add-ons/benefits/additionalBenefit';
import type { AccessoriesOffer } from '@/insurance/auto/accessories/AccessoriesPicker';
import type { BuildingCoverage } from '@/insurance/property/buildingCoverage';
import type {
  InsuranceProductSubType,
  InsuranceProductType,
} from '@/insurance/shared/insuranceConstants';
import type { PlanBenefit } from '@/insurance/shared/insurancePlan';
import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceSpecRenewal } from '@/insurance/shared/insuranceSpecs';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

/** Says which policy is renewed. */
export type RenewedPolicy = Omit<InsuranceSpecRenewal, 'insuranceSpecRenewalProduct'>;

/** Asks first for the policy as it was, later for the price of something else. */
export type RenewalReviewRequest = RenewedPolicy &
  (
    | Pick<InsuranceSpecRenewal, 'insuranceSpecRenewalProduct'>
    | { accessoriesSelected?: string[]; accessoriesPriceValue?: CurrencyValue }
  );

export interface PricingItem {
  label?: string;
  price?: { currencyValue?: CurrencyValue };
}

/** Something that a car can be insured against beside what its plan covers. */
export interface Protection extends AdditionalBenefitOption {
  currency?: string;
}

/** A part of a home. */
export interface ObjectCoverage {
  value: BuildingCoverage;
  label?: string;
  /** What it is insured for. */
  price?: CurrencyValue;
  selected?: boolean;
}

export interface PolicyAccessories extends AccessoriesOffer {
  accessories?: (NonNullable<AccessoriesOffer['accessories']>[number] & { selected?: boolean })[];
  /** What they are insured for. */
  defaultPrice?: CurrencyValue;
}

/** What a policy would be for another year. Texts are written as the customer reads them. */
export interface RenewalReviewResponse {
  /** "OK" when the policy can be renewed. */
  renewalStatus?: string;
  /** Why it can't. */
  infoMessage?: string;
  productType?: InsuranceProductType;
  productSubType?: InsuranceProductSubType;
  planId?: string | number;
  productIcon?: string;
  productTypeName?: string;
  personName?: string;
  personBirthdate?: string;
  policyTitle?: string;
  policyDescription?: string;
  policyDuration?: string;
  coverageTitle?: string;
  coverageDescription?: string;
  startDate?: string;
  endDate?: string;
  planLogo?: string;
  productName?: string;
  planBenefitList?: PlanBenefit[];
  /** What the plan costs, part by part. */
  pricingItems?: PricingItem[];
  /** Of a car, as the next one. */
  policyAccessories?: PolicyAccessories;
  policyAdditionalBenefits?: Protection[];
  policyObjectCoverages?: ObjectCoverage[];
}

export const renewalReview = insuranceRequest<RenewalReviewRequest, RenewalReviewResponse>(
  'RENEWAL_REVIEW',
  '/v2/myPolicy/renewalReview',
);
