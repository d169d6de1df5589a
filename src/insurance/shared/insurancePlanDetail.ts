import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { ContactInfoType } from './insuranceConstants';

/** What the backend tells of one plan. Texts marked as HTML are fragments of it. */
export interface InsurancePlanDetailData {
  /** 0 when no plan fits the search. */
  insurancePlanId?: number;
  providerLogo?: string;
  planTitle?: string;
  planDescription?: string;
  /** Without it the plan can't be bought here. */
  totalPrice?: CurrencyValue;
  totalPriceUnitDesc?: string;
  hasInstallment?: boolean;
  /** Which instalment is quoted. */
  installmentDisplay?: string;
  premiumPrices?: PremiumPrice[];
  insurancePlanCoverageList?: InsurancePlanCoverage[];
  insurancePlanCoverageMore?: InsurancePlanCoverageMore;
  insurancePlanTnC?: InsurancePlanTnC;
}

/** One way to pay in instalments. */
export interface PremiumPrice {
  /** Of a single payment. */
  price?: CurrencyValue;
  /** The number of payments. */
  paymentFrequency?: number;
  paymentFrequencyUnitType?: string;
}

export interface InsurancePlanCoverage {
  id?: string | number;
  /** "MORE_BENEFITS" for benefits of that kind. */
  coverageType?: string;
  coverageName?: string;
  coverageBenefitList?: (InsurancePlanCoverageBenefit | InsurancePlanMoreBenefit)[];
  coverageNotCoveredLess?: string[];
  /** Folded away at first. */
  coverageNotCoveredMore?: string[];
}

export interface InsurancePlanCoverageMore {
  coverageMoreType?: string;
  coverageMoreName?: string;
  coverageMoreBenefitList?: (InsurancePlanCoverageBenefit | InsurancePlanMoreBenefit)[];
}

export interface InsurancePlanCoverageBenefit {
  id?: string | number;
  coverageLogo?: string;
  coverageTitle?: string;
  coverageSubtitle?: string;
  /** HTML. */
  coverageDescriptionShort?: string;
  /** HTML, folded away at first. */
  coverageDescriptionLong?: string;
}

export interface InsurancePlanMoreBenefit {
  id?: string | number;
  coverageMoreTitle?: string;
  coverageMoreSubtitle?: string;
  /** HTML. */
  coverageMoreDescription?: string;
  coverageMoreLinkText?: string;
  coverageMoreLinkUrl?: string;
}

export interface InsurancePlanTnC {
  id?: string | number;
  /** HTML, a paragraph each. */
  termsDetails?: string[];
  /** HTML. */
  termsReadMoreText?: string;
  termsReadMoreLink?: string;
  /** HTML, a step each. */
  claimList?: string[];
  /** HTML. */
  claimFormText?: string;
  claimFormLink?: string;
  claimCtaButtonTitle?: string;
  claimCtaButtonLink?: string;
  contactInfoList?: InsurancePlanContactInfo[];
}

export interface InsurancePlanContactInfo {
  id?: string | number;
  type?: ContactInfoType | (string & {});
  info?: string;
  additionalInfo?: string;
  logoUrl?: string;
}
