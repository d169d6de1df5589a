import type { TextKey } from '@/localisation/i18nFacade';
import {
  type HourMinute,
  specificDateToDate,
  type YearMonthDay,
} from '@/shared/forms/bookingFormUtils';
import type { FlightStatusItem } from './flightStatus';

export const sortOptions = [
  { value: 'departure_asc', text: 'ins_flight_delay_sort_earliest_departure' },
  { value: 'departure_desc', text: 'ins_flight_delay_sort_latest_departure' },
  { value: 'arrival_asc', text: 'ins_flight_delay_sort_earliest_arrival' },
  { value: 'arrival_desc', text: 'ins_flight_delay_sort_latest_arrival' },
] as const satisfies { value: string; text: TextKey }[];

export type FlightSort = (typeof sortOptions)[number]['value'];

const toMoment = (monthDayYear: YearMonthDay, hourMinute?: HourMinute) =>
  hourMinute && specificDateToDate({ monthDayYear, hourMinute })?.getTime();

/** In milliseconds, or nothing where it isn't known yet. */
export const getDeparture = ({ departureDate, departureTime }: FlightStatusItem) =>
  toMoment(departureDate, departureTime);

const getArrival = ({ arrivalDate, arrivalTime }: FlightStatusItem) =>
  toMoment(arrivalDate, arrivalTime);

/** Flights of the same moment keep their order. Those without a time come last. */
export function sortFlights(flights: FlightStatusItem[], sort?: FlightSort): FlightStatusItem[] {
  if (!sort) return flights;
  const getTime = sort.startsWith('departure') ? getDeparture : getArrival;
  const direction = sort.endsWith('asc') ? 1 : -1;
  return flights
    .map((flight) => ({ flight, time: getTime(flight) ?? direction * Number.MAX_VALUE }))
    .sort((one, other) => direction * (one.time - other.time))
    .map(({ flight }) => flight);
}
