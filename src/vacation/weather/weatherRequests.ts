/*
 * Asks the weather service for the daily forecast of a place, by id or by coordinates, and for the
 * climate of a year. Both forecasts send the same week and language and pass through `sortDays`,
 * so their callers get an `output` that is always there, in order, and made only of days with both
 * temperatures. The climate is handed on as it comes.
 */
import { UserProviderModule } from '@/platform/UserProviderModule';
import { dateUtils } from '@/shared/dates/dateUtils';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import { weatherRequest } from '@/vacation/shared/vacationRequest';
import type { ClimateAnswer, DailyWeatherAnswer } from './weatherRecords';
import { convertToDateKey, hasTemperatures } from './weatherUtils';

type GeoId = string | number;

interface DailyWeatherFilter {
  startTime: string;
  endTime: string;
  locale: string;
}

const fetchByGeo = weatherRequest<DailyWeatherFilter & { geoId: GeoId }, DailyWeatherAnswer>(
  '/v2/weather/daily/geo',
);
const fetchByLocation = weatherRequest<DailyWeatherFilter & GeoPoint, DailyWeatherAnswer>(
  '/v2/weather/daily/location',
);
const fetchClimateOfYear = weatherRequest<
  { geoId: GeoId; startTime: string; endTime: string },
  ClimateAnswer
>('/v2/climate/geo');

/**
 * The end is the date seven days after the start, also across months and years: from 2024-12-31 it
 * is 2025-01-07.
 */
const getWeek = (start: Date): DailyWeatherFilter => ({
  startTime: convertToDateKey(start),
  endTime: convertToDateKey(dateUtils.addDays(start, 7)),
  locale: UserProviderModule.getLocale(),
});

/** Only days of which something is known, from the first to the last. */
const sortDays = ({ output = {}, ...answer }: DailyWeatherAnswer) => ({
  ...answer,
  output: Object.fromEntries(
    Object.entries(output)
      .filter(([, entry]) => hasTemperatures(entry?.temperatureRange))
      .sort(([day], [other]) => (day < other ? -1 : 1)),
  ),
});

/**
 * The default start is the moment of each call. A caller that looks up days in the answer should
 * pass its own date, so that both go by the same one.
 */
export const fetchWeekLongWeather = async (geoId: GeoId, start = new Date()) =>
  sortDays(await fetchByGeo({ geoId, ...getWeek(start) }));

/**
 * Takes the two coordinates out by name, so that nothing else the given point may carry goes into
 * the request.
 */
export const fetchWeekLongLandmarkWeather = async ({ lon, lat }: GeoPoint, start = new Date()) =>
  sortDays(await fetchByLocation({ lon, lat, ...getWeek(start) }));

/** What the months of this year are usually like. */
export function fetchClimate(geoId: GeoId): Promise<ClimateAnswer> {
  const year = new Date().getFullYear();
  return fetchClimateOfYear({ geoId, startTime: `${year}-01-01`, endTime: `${year}-12-31` });
}
