import type { BookingKey } from '@/insurance/certificate/itinerary/itineraryBridge';
import type { ClaimSummary } from '@/insurance/my-insurance/claims/fetchMyClaim';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';

/** What names a policy in every request for a new claim. */
export interface InsuredPolicy {
  policyId?: string;
  insuranceBookingItemId?: string | number;
}

/** What names the benefit of a policy that a claim is for. */
export interface InsuredBenefit extends InsuredPolicy {
  insurancePlanBenefitId?: string | number;
}

/** What the list of a policy's benefits is opened with. */
export interface SelectBenefitParams extends InsuredPolicy {
  productName?: string;
}

/** What the questions of a claim are opened with. */
export interface ClaimFormParams extends InsuredBenefit {
  productName?: string;
}

/** What the details of a benefit are opened with. */
export interface BenefitDetailParams extends ClaimFormParams {
  benefitName?: string;
  /** Whether it was listed among the benefits that are claimed here. */
  isClaimableViaQuorvanta?: boolean;
  /** Whether a claim is under way already: then nothing leads on, and nothing is reported. */
  isDisplayOnly?: boolean;
}

/** What the pages of a claim that was made are opened with. */
export interface MadeClaimParams {
  /** A link gives it as a text. */
  insuranceClaimId?: string | number;
}

export interface ClaimablePolicy extends InsuredPolicy {
  id?: string;
  productName?: string;
  productIcon?: string;
  /** A line each. */
  description?: string[];
}

export interface ClaimablePolicyList {
  policies?: ClaimablePolicy[];
}

export interface ClaimBenefit {
  id?: string;
  benefitId?: string | number;
  benefitName?: string;
  benefitIcon?: string;
  description?: string;
}

export interface ClaimBenefitList {
  /** Those that are claimed here. */
  quorvantaClaimableBenefit?: ClaimBenefit[];
  /** Those that only the insurer takes. */
  insurerClaimableBenefit?: ClaimBenefit[];
}

export interface CoverageSummary {
  benefitIcon?: string;
  benefitName?: string;
  benefitSubtitle?: string;
  /** Both are HTML. The second one shows on request. */
  benefitDescriptionLess?: string;
  benefitDescriptionMore?: string;
  coverageNotCoveredLess?: string[];
  coverageNotCoveredMore?: string[];
}

export interface ClaimBenefitDetail {
  requiredDocuments?: { title?: string; subtitle?: string[] }[];
  coverageSummary?: CoverageSummary;
  /** Whether the claim is made here, and not at the insurer. */
  isClaimable?: boolean;
  /** HTML. */
  howToClaim?: string;
  claimFormLink?: string;
}

export interface ClaimDetailField {
  type?: string;
  question?: string;
  /** Texts, or the addresses of pictures. */
  answer?: string[];
}

export interface ClaimDetailSectionComponent {
  id?: string;
  icon?: string;
  title?: string;
  subTitle?: string;
  lessField?: ClaimDetailField[];
  /** Shown on request. */
  moreField?: ClaimDetailField[];
}

export interface ClaimInquiryContact {
  id?: string;
  type?: string;
  info?: string;
  additionalInfo?: string;
  logoUrl?: string;
}

export interface ClaimDetail {
  claimId?: string | number;
  claimIdText?: string;
  /** The type names the look of a badge. */
  status?: { text?: string; type?: string };
  benefitName?: string;
  /** Missing until the insurer has given its own. */
  providerClaimId?: string;
  sections?: { title?: string; components?: ClaimDetailSectionComponent[] }[];
  policyDetail?: {
    policyId?: string;
    productName?: string;
    /** Whether it was bought with something else. */
    isAddon?: boolean;
    insuranceBookingItemId?: string | number;
    bookingIdentifier?: BookingKey;
    agentBookingId?: string | number;
  };
  myClaimInquiryDetail?: { details?: ClaimInquiryContact[] };
}

export interface ClaimStatusEntry {
  id?: string;
  status?: string;
  description?: string;
  /** As it is shown. */
  time?: string;
}

export interface ClaimHistoryPeriod {
  startDate: YearMonthDay;
  endDate: YearMonthDay;
}

export interface ClaimHistory {
  claimGroups?: { id?: string; title?: string; claims?: ClaimSummary[] }[];
}
