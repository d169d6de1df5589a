import { useRestingValue } from '@/shared/queries/useRestingValue';
import { insuranceRequest, useInsuranceRequest } from './insuranceRequest';
import { useQuery } from './useQuery';

interface Place {
  location: string;
  country: string;
  code: string;
}

/** An airport, or the area of a city with several of them. */
export interface AirportOrArea {
  code: string;
  areaDisplay?: Place;
  airportDisplay?: Place & { name: string };
}

export interface AirportAutocompleteResult {
  /** Where the customer searched before. */
  frequentAirportOrArea?: AirportOrArea[];
  popularAirportOrArea?: AirportOrArea[];
  /** What the search has found. */
  recommendationAirportOrArea?: AirportOrArea[];
}

interface AirportSearch {
  query: string;
  frequentAirport: string[];
}

export const searchAirports = insuranceRequest<AirportSearch, AirportAutocompleteResult>(
  'FETCH_FLIGHT_AIRPORT',
  '/v2/airport/autocomplete',
  { client: 'flightService' },
);

/** So long nobody types before a search begins. */
const TYPING_REST = 500;

/** Searches for what stands in a search field: at first for nothing, which finds the usual places. */
export function useAirportSearch(text: string) {
  const query = useRestingValue(text, TYPING_REST);
  const search = useInsuranceRequest(searchAirports);
  return useQuery(['fetchAirport', { query, frequentAirport: [] as string[] }] as const, search);
}
