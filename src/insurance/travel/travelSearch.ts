import { FLIGHT_PRODUCT_SUB_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsuranceSpecFlight } from '@/insurance/shared/insuranceSpecs';
import { dateToYearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CountryOption } from './travelForms';

const { FLIGHT_SINGLE_TRIP, FLIGHT_ANNUAL, INTERNATIONAL, DOMESTIC } = FLIGHT_PRODUCT_SUB_TYPE;

export type CoverageTypeName = typeof FLIGHT_SINGLE_TRIP | typeof FLIGHT_ANNUAL;
export type CoverageAreaName = typeof INTERNATIONAL | typeof DOMESTIC;

/** What the form holds. */
export interface TravelSearch {
  coverageType?: CoverageTypeName;
  singleTrip?: {
    coverageArea?: CoverageAreaName;
    international?: { originCountry?: CountryOption; destinationCountry?: CountryOption[] };
  };
  commonForm: {
    startDate: Date;
    endDate: Date;
    /** Adults and children. */
    travelers: number[];
  };
}

export function getTripSpec({
  coverageType,
  singleTrip,
  commonForm: { startDate, endDate, travelers },
}: TravelSearch): InsuranceSpecFlight {
  const { originCountry, destinationCountry } = singleTrip?.international ?? {};
  return {
    originCountry: originCountry?.value,
    destinationCountries: destinationCountry?.map(({ value }) => value),
    isInternational: coverageType === FLIGHT_ANNUAL || singleTrip?.coverageArea === INTERNATIONAL,
    isRoundTrip: true,
    departureDate: dateToYearMonthDay(startDate),
    returnDate: dateToYearMonthDay(endDate),
    numAdult: travelers[0],
    numChildren: travelers[1],
  };
}
