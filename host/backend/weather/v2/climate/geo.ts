/*
 * Answers with the usual temperatures of a year, the same for any place, under the provider
 * details of the forecast.
 */
import { info } from '@host/backend/weather/forecast';
import { sample } from '@host/sample';
import type { ClimateAnswer } from '@/vacation/weather/weatherRecords';

/** The highest and the lowest temperature of each month. */
const months = [
  [31, 24],
  [31, 24],
  [31, 24],
  [32, 24],
  [31, 23],
  [30, 22],
  [29, 22],
  [29, 22],
  [30, 22],
  [31, 23],
  [32, 24],
  [31, 24],
];

/**
 * Months are keyed from 1, so January is 1 and December 12.
 */
export default sample<{ answer: ClimateAnswer }>(() => ({
  info,
  output: Object.fromEntries(
    months.map(([highest, lowest], index) => [
      index + 1,
      { maxTemp: { c: highest }, minTemp: { c: lowest } },
    ]),
  ),
}));
