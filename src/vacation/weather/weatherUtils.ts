import { dateUtils } from '@/shared/dates/dateUtils';
import type {
  DailyWeatherEntry,
  Temperature,
  TemperatureRange,
  WeatherPhase,
} from './weatherRecords';

const EVENING_HOUR = 19;

/** The day as the backend of the weather names it, such as "2027-03-05". */
export const convertToDateKey = (date: Date): string => dateUtils.formatDate(date, 'yyyy-MM-dd');

export const getCurrentWeather = (
  date: Date,
  entry: DailyWeatherEntry | undefined,
): WeatherPhase | undefined =>
  date.getHours() < EVENING_HOUR ? entry?.dayWeather : entry?.eveningWeather;

interface MaybeRange {
  maxTemp?: Partial<Temperature>;
  minTemp?: Partial<Temperature>;
}

/** The backend may know a day or a month by its name only. */
export const hasTemperatures = (range?: MaybeRange): range is TemperatureRange =>
  range?.maxTemp?.c !== undefined && range.minTemp?.c !== undefined;

/** A text that is no number stays as it is. */
export const roundTemperature = (value: number | string): number | string =>
  Number.isNaN(Number(value)) ? value : Math.round(Number(value));
