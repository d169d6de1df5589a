import { ZNKDateUtil } from '@/kits/znk/support/ZNKDateUtil';
import { getLanguage } from '@/localisation/i18nFacade';

/** A time value in milliseconds stands for its date everywhere. */
type DateLike = Date | number;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const timeOf = (date: DateLike) => new Date(date).getTime();

/** Counts days and months alike wherever clocks change in between. */
const dayNumber = (date: DateLike) => {
  const day = new Date(date);
  return Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / DAY;
};
const monthNumber = (date: DateLike) => {
  const day = new Date(date);
  return day.getFullYear() * 12 + day.getMonth();
};

/** The date in a pattern's letters: "d MMM yyyy" gives "5 Mar 2027". What is no date gives an empty text. */
const formatDate = (
  date: DateLike | undefined,
  pattern: string,
  language = getLanguage(),
): string =>
  date === undefined || Number.isNaN(timeOf(date))
    ? ''
    : ZNKDateUtil.dateToString(new Date(date), pattern, { locale: language });

function addDays(date: DateLike, days: number): Date {
  const result = new Date(date);
  result.setDate(result.getDate() + days);
  return result;
}

/** 29 February becomes the 28th in a year without it. */
function addYears(date: DateLike, years: number): Date {
  const result = new Date(date);
  const month = result.getMonth();
  result.setFullYear(result.getFullYear() + years);
  if (result.getMonth() !== month) result.setDate(0);
  return result;
}

function differenceInYears(later: DateLike, earlier: DateLike): number {
  const years = new Date(later).getFullYear() - new Date(earlier).getFullYear();
  return timeOf(addYears(earlier, years)) > timeOf(later) ? years - 1 : years;
}

/** A text such as "2027-03-05" as that day's midnight here. */
function parseToDate(text: string): Date {
  const [year, month, day] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
}

export const dateUtils = {
  formatDate,
  addDays,
  subDays: (date: DateLike, days: number) => addDays(date, -days),
  addYears,
  addHours: (date: DateLike, hours: number) => new Date(timeOf(date) + hours * HOUR),
  addMinutes: (date: DateLike, minutes: number) => new Date(timeOf(date) + minutes * MINUTE),
  /** Whole periods of 24 hours. */
  differenceInDays: (later: DateLike, earlier: DateLike) =>
    Math.trunc((timeOf(later) - timeOf(earlier)) / DAY) || 0,
  differenceInCalendarDays: (later: DateLike, earlier: DateLike) =>
    dayNumber(later) - dayNumber(earlier),
  differenceInCalendarMonths: (date: DateLike, other: DateLike) =>
    monthNumber(date) - monthNumber(other),
  differenceInYears,
  isAfter: (date: DateLike, other: DateLike) => timeOf(date) > timeOf(other),
  isEqual: (date: DateLike, other: DateLike) => timeOf(date) === timeOf(other),
  isSameDay: (date: DateLike, other?: DateLike | null) =>
    other != null && dayNumber(date) === dayNumber(other),
  isSameMinute: (date: DateLike, other: DateLike) =>
    Math.floor(timeOf(date) / MINUTE) === Math.floor(timeOf(other) / MINUTE),
  isWithinInterval: (date: DateLike, start: DateLike, end: DateLike) =>
    timeOf(date) >= timeOf(start) && timeOf(date) <= timeOf(end),
  getDaysFromNow: (days: number) => addDays(new Date(), days),
  parseToDate,
};
