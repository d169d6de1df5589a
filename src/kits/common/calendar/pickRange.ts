import { isDayBefore } from './monthDays';

export type DateRange = [start?: Date, end?: Date];

/** The range after a day was picked: its end when only an end was missing, else the start of a new one. */
export function pickRange([start, end]: DateRange, day: Date): DateRange {
  return start && !end && !isDayBefore(day, start) ? [start, day] : [day, undefined];
}
