import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { HourMinute, YearMonthDay } from '@/shared/forms/bookingFormUtils';

interface FlightStatusRequest {
  flightDate?: YearMonthDay;
  searchByRoute: boolean;
  /** The codes of airports or areas. */
  originAirport?: string;
  destinationAirport?: string;
  flightCode?: string | null;
  noOfTraveller: number;
}

/** A flight that can be insured. All times are local ones. */
export interface FlightStatusItem {
  airlineCode: string;
  airlineName?: string;
  airlineLogo?: string;
  flightCode: string;
  departureAirport: string;
  arrivalAirport: string;
  departureCountry: string;
  arrivalCountry: string;
  departureDate: YearMonthDay;
  arrivalDate: YearMonthDay;
  /** Not yet known of some flights. */
  departureTime?: HourMinute;
  arrivalTime?: HourMinute;
  /** In words. */
  flightDuration: string;
}

export interface FlightStatusList {
  flightStatusList?: FlightStatusItem[];
}

export const fetchFlightStatus = insuranceRequest<FlightStatusRequest, FlightStatusList>(
  'FETCH_FLIGHT_STATUS',
  '/v2/getFlightList',
);
