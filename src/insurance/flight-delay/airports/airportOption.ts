import type { AirportOrArea } from '@/insurance/shared/searchAirports';
import { getText } from '@/localisation/i18nFacade';

/** A place to fly from or to, as a form holds it. */
export interface AirportOption {
  /** The code of the airport, or of the area. */
  key: string;
  label: string;
  subtitle: string;
  /** What the field shows. */
  text: string;
  location: string;
  /** By its name. */
  country: string;
}

/** An area stands for all its airports. */
export function toAirportOption({
  code,
  areaDisplay,
  airportDisplay,
}: AirportOrArea): AirportOption {
  const {
    location = '',
    country = '',
    code: shownCode = code,
  } = areaDisplay ?? airportDisplay ?? {};
  return {
    key: code,
    label: `${location}, ${country}`,
    subtitle: areaDisplay
      ? `${getText('ins_flight_delay_airport_list')} ${location}`
      : `${airportDisplay?.name ?? ''}, ${location}`,
    text: `${location} (${shownCode})`,
    location,
    country,
  };
}
