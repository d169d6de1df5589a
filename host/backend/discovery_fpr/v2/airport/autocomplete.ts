import { sample } from '@host/sample';
import type { AirportAutocompleteResult, AirportOrArea } from '@/insurance/shared/searchAirports';

interface Autocomplete {
  data: { query: string };
  answer: AirportAutocompleteResult;
}

const airport = (code: string, name: string, location: string, country: string): AirportOrArea => ({
  code,
  airportDisplay: { code, name, location, country },
});

const area = (code: string, location: string, country: string): AirportOrArea => ({
  code,
  areaDisplay: { code, location, country },
});

const places = [
  area('JKTA', 'Jakarta', 'Indonesia'),
  airport('CGK', 'Soekarno Hatta International Airport', 'Jakarta', 'Indonesia'),
  airport('HLP', 'Halim Perdanakusuma International Airport', 'Jakarta', 'Indonesia'),
  airport('DPS', 'Ngurah Rai International Airport', 'Bali / Denpasar', 'Indonesia'),
  airport('SUB', 'Juanda International Airport', 'Surabaya', 'Indonesia'),
  airport('KNO', 'Kualanamu International Airport', 'Medan', 'Indonesia'),
  airport('SIN', 'Changi International Airport', 'Singapore', 'Singapore'),
  area('TYOA', 'Tokyo', 'Japan'),
  airport('HND', 'Haneda Airport', 'Tokyo', 'Japan'),
  airport('NRT', 'Narita International Airport', 'Tokyo', 'Japan'),
  airport('BKK', 'Suvarnabhumi Airport', 'Bangkok', 'Thailand'),
];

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
  const holdsQuery = (place: AirportOrArea) =>
    Object.values({ ...place.areaDisplay, ...place.airportDisplay }).some((text) =>
      text.toLowerCase().includes(wanted),
    );
  return { recommendationAirportOrArea: places.filter(holdsQuery) };
});
