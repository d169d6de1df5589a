/*
 * Makes a weather forecast for nine days, from yesterday to a week ahead, keyed by date. Sky and
 * temperatures are worked out from the distance to today, so the pattern stays the same whenever
 * it is asked for.
 */
import { dayFromToday } from '@host/sample';
import type {
  DailyWeatherAnswer,
  DailyWeatherEntry,
  WeatherPhase,
  WeatherProviderInfo,
} from '@/vacation/weather/weatherRecords';

export const info: WeatherProviderInfo = {
  provider: 'Sky Almanac',
  providerImageUrl: '/host/pictures/weather/sunny.svg',
  providerUrl: 'https://www.sky-almanac.example',
};

const phase = (icon: string, phrase: string): WeatherPhase => ({
  iconUrl: `/host/pictures/weather/${icon}.svg`,
  phrase,
});

const skies = [
  phase('sunny', 'Sunny, with a breeze from the sea'),
  phase('cloudy', 'Some clouds in the afternoon'),
  phase('rain', 'A shower around noon'),
];

/**
 * Adding 3 keeps the index from going negative for yesterday: -1 gives 2, a shower. Today gives 0,
 * sunny with 31.4 and 24.2 degrees; day 4 gives 1, cloudy with 30.4 and 24.2.
 */
const describeDay = (day: number): DailyWeatherEntry => ({
  dayWeather: skies[(day + 3) % skies.length],
  eveningWeather: phase('clear-night', 'Clear and mild'),
  temperatureRange: { maxTemp: { c: 31.4 - (day % 3) }, minTemp: { c: 24.2 - (day % 2) } },
});

/** From yesterday, since it is still that day in some places, and in no order. */
export const forecast = (): DailyWeatherAnswer => ({
  info,
  output: Object.fromEntries(
    [3, 0, 7, -1, 1, 5, 2, 6, 4].map((day) => [dayFromToday(day), describeDay(day)]),
  ),
});
