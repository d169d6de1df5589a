import type { ClimateAnswer, TemperatureRange } from '@/vacation/weather/weatherRecords';
import { hasTemperatures } from '@/vacation/weather/weatherUtils';

interface Quarter {
  /** Counted from 0. */
  startMonth: number;
  endMonth: number;
  maxTemp: number;
  minTemp: number;
}

const average = (numbers: number[]) =>
  numbers.reduce((total, number) => total + number, 0) / numbers.length;

/** The highs and lows of each quarter of the year. One of which no month is known is left out. */
export const getQuarters = (output: NonNullable<ClimateAnswer['output']>): Quarter[] =>
  [0, 3, 6, 9].flatMap((startMonth) => {
    const months = [1, 2, 3].map((number) => output[startMonth + number]).filter(hasTemperatures);
    if (months.length === 0) return [];
    const averageOf = (side: keyof TemperatureRange) =>
      average(months.map((month) => Number(month[side].c)));
    return {
      startMonth,
      endMonth: startMonth + 2,
      maxTemp: averageOf('maxTemp'),
      minTemp: averageOf('minTemp'),
    };
  });
