/*
 * Suggests airports and areas for a query. An empty query gets two fixed lists, picked by code;
 * any other is matched against the display texts of each place, ignoring case.
 */
import { sample } from '@host/sample';
import type { AirportAutocompleteResult, AirportOrArea } from '@/insurance/shared/searchAirports';
import { places } from '../../places';

interface Autocomplete {
  data: { query: string };
  answer: AirportAutocompleteResult;
}

const withCodes = (...codes: string[]) => places.filter(({ code }) => codes.includes(code));

/** What was searched before and what many search for, until something is typed. */
export default sample<Autocomplete>(({ data: { query } }) => {
  if (!query) {
    return {
      frequentAirportOrArea: withCodes('CGK', 'DPS'),
      popularAirportOrArea: withCodes('JKTA', 'SIN', 'TYOA', 'BKK'),
    };
  }
  const wanted = query.toLowerCase();
  // A place has one of the two displays, and spreading an undefined one adds nothing. "tok" finds
  // TYOA, HND and NRT by their location.
  const holdsQuery = (place: AirportOrArea) =>
    Object.values({ ...place.areaDisplay, ...place.airportDisplay }).some((text) =>
      text.toLowerCase().includes(wanted),
    );
  return { recommendationAirportOrArea: places.filter(holdsQuery) };
});
