/*
 * Answers a request for daily weather with a newly made forecast.
 */
import { forecast } from '@host/backend/weather/forecast';
import { sample } from '@host/sample';

export default sample(forecast);
