import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { InsuranceBookingPageSpec, InsuranceSpecSpeedy } from './insuranceSpecs';

export interface SpeedyPlanListRequest {
  productType?: string;
  bookingType: string;
  agentBookingId?: string;
  insuranceSpecSpeedy: InsuranceSpecSpeedy;
}

/** The insurance that can be added to a booking, or why none can. */
export interface SpeedyPlanListResponse {
  responseStatus?: SpeedyResponseStatus;
  plans?: SpeedyPlan[];
  InsuranceBookingPageSpec?: InsuranceBookingPageSpec;
  headerWithContext?: SpeedyHeaderWithContext;
  headerWithoutContext?: SpeedyHeaderWithoutContext;
  /** Of the booking that the insurance is added to. */
  bookingContact?: SpeedyBookingContact;
  receiptInfo?: string;
  searchId?: string;
}

export interface SpeedyResponseStatus {
  /** "OK" when plans are offered. */
  status?: string;
  errorTitle?: string;
  errorMessage?: string;
  errorIcon?: string;
  buttonLabel?: string;
  errorType?: string;
}

export interface SpeedyPlan {
  /** Goes back to the backend as it came. */
  spec: { id?: string | number; specId?: string | number; [field: string]: unknown };
  planTitle?: string;
  productName?: string;
  cardDescription?: string;
  benefits?: string[];
  unitType?: string;
  numOfUnit?: number;
  productIcon?: string;
  /** Of one unit. */
  price?: { currencyValue?: CurrencyValue };
  /** Before the discount. */
  basePrice?: { currencyValue?: CurrencyValue };
  badge?: { icon?: string; label?: string; color?: string };
  addActionLabel?: string;
  removeActionLabel?: string;
  readDetailsLabel?: string;
}

export interface SpeedyHeaderWithContext {
  title?: string;
  /** 0 for as many as it takes. */
  maxLineTitle?: number;
  subtitle?: string;
  maxLineSubtitle?: number;
  description?: string;
  changeLabel?: string;
  productIcon?: string;
}

export interface SpeedyHeaderWithoutContext {
  label?: string;
  defaultCoverageDate?: YearMonthDay;
  minCoverageDate?: YearMonthDay;
  maxCoverageDate?: YearMonthDay;
}

export interface SpeedyBookingContact {
  title?: string;
  fullName?: string;
  phoneNumber?: string;
  countryCode?: string;
  emailAddress?: string;
}

export interface SpeedyPlanDetailRequest {
  specId?: string | number;
  insurancePlanId?: string | number;
  currency: string;
}

export interface SpeedyPlanDetail {
  productTitle?: string;
  productDescription?: string;
  vendorLabel?: string;
  vendorLogo?: string;
  vendorLogoDark?: string;
  benefitInfo?: {
    tabTitle?: string;
    title?: string;
    description?: string;
    benefitList?: SpeedyBenefit[];
  };
  tncInfo?: { tabTitle?: string; title?: string; tnc?: string[] };
  claimInfo?: {
    tabTitle?: string;
    title?: string;
    claimClauses?: string[];
    claimDocumentTitle?: string;
    claimDocumentIcon?: string;
    claimDocumentItems?: string[];
  };
  helpInfo?: {
    tabTitle?: string;
    helpTitle?: string;
    contactList?: { contactTitle?: string; contactSubtitle?: string; contactIcon?: string }[];
  };
}

export interface SpeedyBenefit {
  benefitTitle?: string;
  benefitReadMore?: string;
  coverageList?: SpeedyCoverage[];
  coverageMoreList?: SpeedyCoverageDetail[];
}

export interface SpeedyCoverage {
  coverageIcon?: string;
  coverageTitle?: string;
  coverageSubtitle?: string;
  notCovered?: boolean;
}

export interface SpeedyCoverageDetail extends SpeedyCoverage {
  coverageDescription?: string[];
  coverageClaimTitle?: string;
  coverageClaimIcon?: string;
  coverageClaimDescription?: string | string[];
}

/** The bookings that the insurance could be added to instead. */
export interface SpeedyChangeBookingResponse {
  title?: string;
  bookingList?: SpeedyBookingOption[];
}

export interface SpeedyBookingOption {
  agentBookingId: string | number;
  title?: string;
  /** Its lines. */
  description?: string[];
}
