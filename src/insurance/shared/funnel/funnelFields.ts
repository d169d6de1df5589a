import { dateUtils } from '@/shared/dates/dateUtils';
import { type YearMonthDay, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';

/** What the attribution partners are told of a plan that somebody chose, beside its price. */
export interface FunnelFields {
  segment: Record<string, unknown>;
  /** Without them only Segment is told. Those without a value aren't sent. */
  adjust?: Record<string, unknown>;
}

export const PRODUCT_CONTENT = { fb_content_type: 'product' };

/** Nothing is told of a product that lacks a date, so this throws. */
export function demandDate(day: YearMonthDay | undefined): Date {
  const date = yearMonthDayToDate(day);
  if (!date) throw new Error('The product lacks a date.');
  return date;
}

/** Joins the pieces that a partner knows something by, which has no blanks. */
export const joinPieces = (separator: string, ...pieces: unknown[]): string =>
  pieces.join(separator).replace(/\s/g, '');

/** A date in the two forms in which Segment keeps it. */
export const getSegmentDate = (name: string, date: Date) => ({
  [name]: date.toISOString(),
  [`fb_${name}`]: dateUtils.formatDate(date, 'dd-MM-yyyy'),
});

const ADJUST_DATE = 'yyyy-MM-dd';

export const getAdjustDates = (start: Date, end?: Date) => ({
  dm_travel_start_date: dateUtils.formatDate(start, ADJUST_DATE),
  dm_travel_end_date: end && dateUtils.formatDate(end, ADJUST_DATE),
});

export const getAge = (birthDate: YearMonthDay | undefined): number =>
  dateUtils.differenceInYears(new Date(), demandDate(birthDate));

/** The last day of a cover that lasts a year. */
export const getLastDay = (start: Date): Date => dateUtils.subDays(dateUtils.addYears(start, 1), 1);
