import type { HourMinute, YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type {
  FLIGHT_COUNTRY_GROUP,
  InsuranceProductSubType,
  InsuranceProductType,
} from './insuranceConstants';

/**
 * What a customer searched for: one of the parts is there, according to the product. It travels unchanged from the
 * form to the plans, their details and the booking, so what the backend wrote as null is still null here.
 */
export interface InsuranceProductSpec {
  productType?: InsuranceProductType;
  productSubType?: InsuranceProductSubType | null;
  insuranceSpecFlight?: InsuranceSpecFlight | null;
  insuranceSpecHotel?: InsuranceSpecHotel | null;
  insuranceSpecLife?: InsuranceSpecLife | null;
  insuranceSpecAuto?: InsuranceSpecAuto | null;
  insuranceSpecTermLife?: InsuranceSpecTermLife | null;
  insuranceSpecHealth?: InsuranceSpecHealth | null;
  insuranceSpecHealthSurgical?: InsuranceSpecHealthSurgical | null;
  insuranceSpecCancerVN?: InsuranceSpecCancerVN | null;
  insuranceSpecProperty?: InsuranceSpecProperty | null;
  insuranceSpecSpeedy?: InsuranceSpecSpeedy | null;
}

/** What the booking form is handed of an insurance, and hands back with the booking. */
export interface InsuranceBookingPageSpec extends InsuranceProductSpec {
  bookingType?: string;
  insurancePlanId?: string | number;
  agentBookingId?: string | number;
  additionalBenefits?: { benefitGroupId?: string | number; benefitId?: string | number }[];
  insurancePlanPaymentOptionId?: string | number;
  insuranceSpecRenewal?: InsuranceSpecRenewal;
}

/** Of a policy that goes on for another year. */
export interface InsuranceSpecRenewal {
  insuranceBookingItemId?: string | number;
  /** Of the booking that began it: its record, or that as JSON. */
  bookingIdentifier?: unknown;
  /** What may differ from the year before. */
  insuranceSpecRenewalProduct: Pick<
    InsuranceProductSpec,
    'insuranceSpecAuto' | 'insuranceSpecProperty'
  >;
}

export interface InsuranceSpecFlight {
  departureDate?: YearMonthDay;
  returnDate?: YearMonthDay;
  numAdult?: string | number;
  numChildren?: string | number;
  isInternational?: boolean;
  isRoundTrip?: boolean;
  countryGroup?: keyof typeof FLIGHT_COUNTRY_GROUP;
  destinationCountries?: string[];
  originCountry?: string | null;
  /** This and what follows is of flight-delay insurance. */
  destinationCountry?: string | null;
  flightCode?: string | null;
  awayFlight?: InsuredFlight[];
}

interface InsuredFlight {
  airlineCode?: string;
  flightNo?: string;
  departureAirport?: string;
  arrivalAirport?: string;
  departureCountry?: string;
  arrivalCountry?: string;
  departureDate: ExactTime;
  arrivalDate?: ExactTime;
}

/** The time is not yet known of some flights. */
export type ExactTime = YearMonthDay & Partial<HourMinute> & { second?: number };

interface InsuranceSpecHotel {
  destinationCountry?: string;
  checkInDate?: YearMonthDay;
  numOfNights?: string | number;
  numOfRooms?: string | number;
}

export interface InsuranceSpecLife {
  coverageSelected?: CoveragePeriod;
  birthDate?: YearMonthDay;
  /** The key of the chosen sum. */
  maximumCoverage?: string | number;
}

/** How long somebody is insured: a count of units such as "YEAR". */
export interface CoveragePeriod {
  coverageDuration?: string | number;
  coveragePeriod?: string;
  coveragePeriodLabel?: string;
}

export interface InsuranceSpecTermLife {
  dateOfBirth?: YearMonthDay;
  termLifeOccupation?: string | number;
  /** The key of the chosen sum. */
  maximumCoverage?: string | number | null;
}

export interface InsuranceSpecAuto {
  policyStartDate?: YearMonthDay;
  year?: string | number;
  brand?: string | number;
  model?: string | number;
  plateRegion?: string | number;
  /** What it is estimated to be worth. */
  vehiclePrice?: CurrencyValue;
  accessories?: string[] | null;
  accessoriesPrice?: CurrencyValue;
  /** Who asks for a call. */
  customer?: { name?: string; email?: string; phoneNumber?: string } | null;
}

export interface InsuranceSpecHealth {
  dailyCashBenefit?: CurrencyValue;
  dateOfBirth?: YearMonthDay;
}

export interface InsuranceSpecHealthSurgical {
  /** Of the policy holder to the insured person. */
  relationship?: string;
  dateOfBirth?: YearMonthDay;
}

interface InsuranceSpecCancerVN {
  dateOfBirth?: YearMonthDay;
  gender?: string;
  /** The key of the chosen sum. */
  maximumCoverage?: string | number;
}

/** For some days, or for a year. */
export interface InsuranceSpecProperty {
  propertyDailySpec?: { startDate?: YearMonthDay; endDate?: YearMonthDay } | null;
  propertyProtectSpec?: {
    startDate?: YearMonthDay;
    buildingUsage?: string;
    buildingCoverage?: string;
    buildingValue?: CurrencyValue;
    contentValue?: CurrencyValue;
    postalCode?: string;
    /** Where the building stands, if its postal code isn't known. */
    province?: InsuredPlace;
    city?: InsuredPlace;
    subDistrict?: InsuredPlace;
    urban?: InsuredPlace;
  } | null;
}

interface InsuredPlace {
  id?: string | number;
  name?: string;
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
