import type {
  InsuranceProductSubType,
  InsuranceProductType,
} from '@/insurance/shared/insuranceConstants';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { searchFormRequest } from '@/insurance/shared/searchFormRequest';
import { dateToYearMonthDay, type YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { AirportOption } from './airports/airportOption';

/** What the search form offers. Descriptions stand below their fields. */
export interface FlightDelayForm {
  productType?: InsuranceProductType;
  productSubType?: InsuranceProductSubType;
  flightCodeDescription?: string;
  minDepartureDate?: YearMonthDay;
  maxDepartureDate?: YearMonthDay;
  departureDateDescription?: string;
  travelerDescription?: string;
  searchFormInformation?: string;
}

/** What the form holds. */
export interface FlightDelaySearch {
  flightCode?: string | null;
  flightCodeNotKnown?: boolean;
  /** Both only in a search by route. */
  origin?: AirportOption | null;
  destination?: AirportOption | null;
  departureDate: Date;
  /** Adults and children. */
  travelers: number[];
}

export const fetchProductForm = searchFormRequest<FlightDelayForm>('FETCH_UPCOMING_TRIP');

/** A flight counts as one abroad unless both its ends lie in the customer's country. */
export function getFlightDelaySpec(
  { productType, productSubType }: FlightDelayForm,
  { flightCode, origin, destination, departureDate, travelers }: FlightDelaySearch,
  homeCountry?: string,
): InsuranceProductSpec {
  const ends = origin && destination && homeCountry ? [origin.country, destination.country] : [];
  const [originCountry = null, destinationCountry = null] = ends;
  const [numAdult, numChildren] = travelers;
  return {
    productType,
    productSubType,
    insuranceSpecFlight: {
      departureDate: dateToYearMonthDay(departureDate),
      flightCode,
      originCountry,
      destinationCountry,
      isInternational: ends.some((country) => country !== homeCountry),
      numAdult,
      numChildren,
    },
  };
}
