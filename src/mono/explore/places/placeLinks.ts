import { dateUtils } from '@/shared/dates/dateUtils';
import { readDate } from '@/shared/dates/readDate';
import type { TopicQuery } from '../exploreDiscoveryApi';
import type { FlightRecommendation, PlaceAttributes } from '../exploreItems';

const FUNNEL_SOURCE = 'funnelSource=GEO_LANDING_PAGE';

/** These would end the name's part of a link; the product that opens it reads all others as they are. */
const escapeName = (name: string) => name.replace(/[/?#]/g, encodeURIComponent);

/** "Ubud Palace, Bali" is written "ubud-palace". */
const toSlug = (title: string) =>
  escapeName(title.split(',', 1)[0].trim().toLowerCase().replaceAll(' ', '-'));

export function getTravelGuideLink({ geoId, landmarkId }: TopicQuery, title = ''): string {
  const kind = landmarkId ? 'landmark' : 'geo';
  return `quorvanta://destination/${kind}/${toSlug(title) || '-'}/${geoId || landmarkId}`;
}

export const getNearbyPlacesLink = (latitude: number, longitude: number) =>
  `quorvanta://destination/map?loc=${latitude},${longitude}&${FUNNEL_SOURCE}`;

export const getFlightMapLink = ({ origin, destination }: FlightRecommendation) =>
  `quorvanta://flight/discover/maps?origin=${origin}&destination=${destination}&${FUNNEL_SOURCE}`;

/** The days of a trip, one way to write them for both; nothing unless both are known. */
export function formatTravelDates(
  { startDate, endDate }: FlightRecommendation,
  pattern: string,
  separator: string,
): string | undefined {
  const days = [startDate, endDate].map(
    (date) => date !== undefined && dateUtils.formatDate(readDate(date), pattern),
  );
  return days.every(Boolean) ? days.join(separator) : undefined;
}

export function getFlightSearchLink(trip: FlightRecommendation, destination: string): string {
  const dates = formatTravelDates(trip, 'dd-MM-yyyy', '.');
  const query = `origin=${trip.origin}&destination=${destination}${dates ? `&date=${dates}` : ''}`;
  return `quorvanta://flight/discover/opensearch?${query}&${FUNNEL_SOURCE}`;
}

/**
 * Where to buy tickets, book a room and find a flight for a landmark. Without the region that it lies in, its
 * products open at their beginning.
 */
export function getProductLinks(
  { parentGeoName, parentGeoId, nearestAirportCode = '' }: PlaceAttributes,
  now = new Date(),
) {
  const [today, tomorrow] = [now, dateUtils.addDays(now, 1)].map((day) =>
    dateUtils.formatDate(day, 'dd-MM-yyyy'),
  );
  const findInRegion = (...days: string[]) =>
    parentGeoName && parentGeoId
      ? `/search/region/${[escapeName(parentGeoName), parentGeoId, ...days].join('/')}`
      : '';
  return {
    ticket: `quorvanta://experience${findInRegion(today)}?${FUNNEL_SOURCE}`,
    room: `quorvanta://hotel${findInRegion(today, tomorrow)}?${FUNNEL_SOURCE}`,
    flight: `quorvanta://flight/discover/opensearch?destination=${nearestAirportCode}&${FUNNEL_SOURCE}`,
  };
}
