import type { YearMonthDay, YearMonthDayHourMinute } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { InsuranceProductSubType, InsuranceProductType } from './insuranceConstants';

/**
 * What a customer searched for: one of the parts is there, according to the product. It travels unchanged from the
 * form to the plans, their details and the booking.
 */
export interface InsuranceProductSpec {
  productType?: InsuranceProductType;
  productSubType?: InsuranceProductSubType | null;
  insuranceSpecFlight?: InsuranceSpecFlight;
  insuranceSpecHotel?: InsuranceSpecHotel;
  insuranceSpecLife?: InsuranceSpecLife;
  insuranceSpecAuto?: InsuranceSpecAuto;
  insuranceSpecHealth?: InsuranceSpecHealth;
  insuranceSpecProperty?: InsuranceSpecProperty;
  insuranceSpecSpeedy?: InsuranceSpecSpeedy;
}

/** What the booking form is handed of an insurance, and hands back with the booking. */
export interface InsuranceBookingPageSpec extends InsuranceProductSpec {
  bookingType?: string;
  insurancePlanId?: string | number;
  agentBookingId?: string | number;
  additionalBenefits?: { benefitGroupId?: string | number; benefitId?: string | number }[];
  insurancePlanPaymentOptionId?: string | number;
}

export interface InsuranceSpecFlight {
  departureDate?: YearMonthDay;
  returnDate?: YearMonthDay;
  numAdult?: string | number;
  numChildren?: string | number;
  isInternational?: boolean;
  destinationCountries?: string[];
  /** Of flight-delay insurance. */
  awayFlight?: { departureDate: YearMonthDayHourMinute; flightNo?: string }[];
  originCountry?: string;
  destinationCountry?: string;
}

export interface InsuranceSpecHotel {
  destinationCountry?: string;
  checkInDate?: YearMonthDay;
  numOfNights?: string | number;
  numOfRooms?: string | number;
}

export interface InsuranceSpecLife {
  coverageSelected?: { coverageDuration?: string | number };
  birthDate?: YearMonthDay;
  /** The key of the chosen sum. */
  maximumCoverage?: string | number;
}

export interface InsuranceSpecAuto {
  policyStartDate?: YearMonthDay;
  year?: string | number;
  brand?: string;
  model?: string;
  plateRegion?: string;
  accessories?: string[];
}

export interface InsuranceSpecHealth {
  dailyCashBenefit?: CurrencyValue;
  dateOfBirth?: YearMonthDay;
}

/** For some days, or for a year. */
export interface InsuranceSpecProperty {
  propertyDailySpec?: { startDate?: YearMonthDay; endDate?: YearMonthDay };
  propertyProtectSpec?: {
    startDate?: YearMonthDay;
    buildingUsage?: string;
    buildingCoverage?: string;
    province?: { name?: string };
    city?: { name?: string };
  };
}

/** Of insurance that is added to a booking. */
export interface InsuranceSpecSpeedy {
  currency?: string;
  productList?: string;
  insuranceBookingItem?: number | null;
  coverageDate?: YearMonthDay | null;
  generalSpecId?: string | number | null;
  selectedPlan?: object[];
}
