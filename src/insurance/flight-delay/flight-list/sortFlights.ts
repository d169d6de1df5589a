import type { TextKey } from '@/localisation/i18nFacade';
import { yearMonthDayHourMinuteToDate } from '@/shared/forms/bookingFormUtils';
import type { FlightStatusItem } from './flightStatus';

export const sortOptions = [
  { value: 'departure_asc', text: 'ins_flight_delay_sort_earliest_departure' },
  { value: 'departure_desc', text: 'ins_flight_delay_sort_latest_departure' },
  { value: 'arrival_asc', text: 'ins_flight_delay_sort_earliest_arrival' },
  { value: 'arrival_desc', text: 'ins_flight_delay_sort_latest_arrival' },
] as const satisfies { value: string; text: TextKey }[];

export type FlightSort = (typeof sortOptions)[number]['value'];

const getDeparture = ({ departureDate, departureTime }: FlightStatusItem) =>
  yearMonthDayHourMinuteToDate({ ...departureDate, ...departureTime }).getTime();

const getArrival = ({ arrivalDate, arrivalTime }: FlightStatusItem) =>
  yearMonthDayHourMinuteToDate({ ...arrivalDate, ...arrivalTime }).getTime();

/** Flights of the same moment keep their order. */
export function sortFlights(flights: FlightStatusItem[], sort?: FlightSort): FlightStatusItem[] {
  if (!sort) return flights;
  const getTime = sort.startsWith('departure') ? getDeparture : getArrival;
  const direction = sort.endsWith('asc') ? 1 : -1;
  return flights
    .map((flight) => ({ flight, time: getTime(flight) }))
    .sort((one, other) => direction * (one.time - other.time))
    .map(({ flight }) => flight);
}
