/*
 * Holds airports and whole city areas in one list of the same shape. Two helpers build the
 * entries: each writes its code both at the top level and inside a display object, and the name of
 * that object, airportDisplay or areaDisplay, tells the two kinds apart.
 */
import type { AirportOrArea } from '@/insurance/shared/searchAirports';

const airport = (code: string, name: string, location: string, country: string): AirportOrArea => ({
  code,
  airportDisplay: { code, name, location, country },
});

/**
 * An area display carries no name, only a location. Its code has four letters here, such as TYOA
 * beside HND and NRT.
 */
const area = (code: string, location: string, country: string): AirportOrArea => ({
  code,
  areaDisplay: { code, location, country },
});

/**
 * Filters keep this order, so it is also the order of search results.
 */
export const places = [
  area('JKTA', 'Jakarta', 'Indonesia'),
  airport('CGK', 'Soekarno Hatta International Airport', 'Jakarta', 'Indonesia'),
  airport('HLP', 'Halim Perdanakusuma International Airport', 'Jakarta', 'Indonesia'),
  airport('DPS', 'Ngurah Rai International Airport', 'Bali / Denpasar', 'Indonesia'),
  airport('LBJ', 'Komodo Airport', 'Labuan Bajo', 'Indonesia'),
  airport('SUB', 'Juanda International Airport', 'Surabaya', 'Indonesia'),
  airport('KNO', 'Kualanamu International Airport', 'Medan', 'Indonesia'),
  airport('SIN', 'Changi International Airport', 'Singapore', 'Singapore'),
  area('TYOA', 'Tokyo', 'Japan'),
  airport('HND', 'Haneda Airport', 'Tokyo', 'Japan'),
  airport('NRT', 'Narita International Airport', 'Tokyo', 'Japan'),
  airport('BKK', 'Suvarnabhumi Airport', 'Bangkok', 'Thailand'),
];
