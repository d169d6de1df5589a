import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { InstallmentDisplay } from './installmentPrices';
import type { PremiumPrice } from './insurancePlanDetail';

/** A plan as the lists show it. */
export interface InsurancePlan {
  planId?: number | string;
  planName?: string;
  imageLogo?: string;
  /** Of one `unitType`. */
  price?: CurrencyValue;
  /** The former price. */
  strikethroughPrice?: CurrencyValue;
  /** Stands right behind an amount, without a blank of ours. */
  unitType?: string;
  /** What is booked. */
  totalPrice?: CurrencyValue;
  hasInstallment?: boolean;
  installmentDisplay?: InstallmentDisplay | (string & {});
  premiumPrices?: PremiumPrice[];
  insurancePlanBenefitList?: PlanBenefit[];
  /** The dates of birth between which it insures. */
  minimumDate?: YearMonthDay;
  maximumDate?: YearMonthDay;
}

export interface PlanBenefit {
  /** Unique within the plan. */
  benefitType?: string;
  benefitLogo?: string;
  benefitTitle?: string;
  /** HTML. */
  benefitSubtitle?: string;
}

/** The plans that fit a search, or a booking of another product. */
export interface InsurancePlanListData {
  /** Empty when nothing is offered. */
  insurancePlanList?: InsurancePlan[];
  agentBookingId?: string | number;
  /** A line each about the search or the booking. */
  bookingInfo?: string[];
  title?: string;
  subtitle?: string;
  productType?: string;
  productIcon?: string;
}
