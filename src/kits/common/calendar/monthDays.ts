/** Days in a week, and so the places in a row of a month. */
export const DAY_COLUMNS = 7;

/** January is month 0. */
export interface Month {
  year: number;
  month: number;
}

/** The day that begins a week: 0 is Sunday. */
export type FirstDay = 'mon' | 'sun' | 0 | 1 | 2 | 3 | 4 | 5 | 6;

export const isDate = (value: unknown): value is Date =>
  value instanceof Date && !Number.isNaN(value.getTime());

export const monthOf = (date: Date): Month => ({
  year: date.getFullYear(),
  month: date.getMonth(),
});

const monthNumber = (date: Date) => date.getFullYear() * 12 + date.getMonth();

/** A number that grows by the calendar's days, whatever the time of day. */
const dayNumber = (date: Date) => monthNumber(date) * 31 + date.getDate();

export const isDayBefore = (day: Date, other: Date) => dayNumber(day) < dayNumber(other);

/** How many months the day lies after the start of this month; negative before it. */
export const monthsAfter = (date: Date, { year, month }: Month) =>
  monthNumber(date) - (year * 12 + month);

export const isInMonth = (date: Date, month: Month) => monthsAfter(date, month) === 0;

/** Every month from the first date's to the last date's, and at least the first one. */
export function monthsBetween(first: Date, last: Date): Month[] {
  const start = monthNumber(first);
  const count = Math.max(monthNumber(last) - start, 0) + 1;
  return Array.from({ length: count }, (_, index) => ({
    year: Math.floor((start + index) / 12),
    month: (start + index) % 12,
  }));
}

const weekStartOf = (firstDay: FirstDay) =>
  typeof firstDay === 'number' ? firstDay : firstDay === 'sun' ? 0 : 1;

function shapeOf(year: number, month: number, firstDay: FirstDay) {
  const weekDay = new Date(year, month, 1).getDay();
  const blanks = (weekDay - weekStartOf(firstDay) + DAY_COLUMNS) % DAY_COLUMNS;
  const days = new Date(year, month + 1, 0).getDate();
  return { blanks, days, weeks: Math.ceil((blanks + days) / DAY_COLUMNS) };
}

export const countWeeks = (year: number, month: number, firstDay: FirstDay) =>
  shapeOf(year, month, firstDay).weeks;

/**
 * The places of a month's grid in whole weeks: its days, each at its first instant, and null for what the
 * first and the last week have beyond them.
 */
export function getDates(year: number, month: number, firstDay: FirstDay): (Date | null)[] {
  const { blanks, days, weeks } = shapeOf(year, month, firstDay);
  return Array.from({ length: weeks * DAY_COLUMNS }, (_, index) => {
    const day = index - blanks + 1;
    return day < 1 || day > days ? null : new Date(year, month, day);
  });
}

/**
 * Where a day stands among these places of a month: -1 when the month begins later, their number when it has
 * ended before. Without a day it is no number, which is neither before nor after any place.
 */
export function placeOf(day: unknown, month: Month, places: (Date | null)[]): number {
  if (!isDate(day)) return Number.NaN;
  const distance = monthsAfter(day, month);
  if (distance) return distance < 0 ? -1 : places.length;
  return places.findIndex(Boolean) + day.getDate() - 1;
}
