import type { ByMonth, MonthHolidays } from '@/kits/common/calendar/createCalendarContexts';
import { ZNKDateUtil } from '../support/ZNKDateUtil';

/** A day as "yyyy-MM-dd". Such texts sort as the days do. */
export type DateText = string;

export interface DayMarking {
  color?: string;
  /** The first day of a period. */
  startingDay?: boolean;
  /** The last day of a period. */
  endingDay?: boolean;
  /** Selected by itself. */
  selected?: boolean;
  disabled?: boolean;
}

export type MarkedDates = Record<DateText, DayMarking | undefined>;

export interface CalendarRange {
  startingDay: DateText | null;
  endingDay: DateText | null;
}

export const toDateText = (date: Date): DateText => ZNKDateUtil.dateToString(date, 'yyyy-MM-dd');

/** The first instant of the day, where the phone is. */
export function toDate(text: DateText): Date {
  const [year, month, day] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
}

/** The period after a day was pressed: either end can be moved outwards, the last one also inwards. */
export function pickPeriod(period: CalendarRange, day: DateText): CalendarRange {
  const { startingDay, endingDay } = period;
  if (!startingDay) return { startingDay: day, endingDay };
  if (endingDay && (day === endingDay || day === startingDay)) {
    return { startingDay: day, endingDay: null };
  }
  if (day < startingDay) return { startingDay: day, endingDay };
  return day > startingDay ? { startingDay, endingDay: day } : period;
}

/** The marks of a selection: a single day, or all days of a period. */
export function getSelectedDatesObj(start: Date, end: Date | null, color: string): MarkedDates {
  if (!end) return { [toDateText(start)]: { color, selected: true } };
  const marks: MarkedDates = {};
  for (const day = new Date(start); day < end; day.setDate(day.getDate() + 1)) {
    marks[toDateText(day)] = { color };
  }
  marks[toDateText(start)] = { color, startingDay: true };
  marks[toDateText(end)] = { color, endingDay: true };
  return marks;
}

/** Both, by day and field; the second wins. */
export function mergeMarks(marks: MarkedDates, others: MarkedDates = {}): MarkedDates {
  const merged = { ...marks };
  for (const day in others) merged[day] = { ...marks[day], ...others[day] };
  return merged;
}

/** The holidays of all months as one record by day, for looking up. */
export function getConvertedHolidayObj(holidays: ByMonth<MonthHolidays>): Record<DateText, true> {
  const days: Record<DateText, true> = {};
  for (const [year, months] of Object.entries(holidays)) {
    for (const [month, names] of Object.entries(months ?? {})) {
      for (const day in names) days[toDateText(new Date(+year, +month - 1, +day))] = true;
    }
  }
  return days;
}

/** The holidays of a month as rows, the days in order. */
export const getFlatlistFormat = (holidays: MonthHolidays) =>
  Object.entries(holidays).map(([key, value]) => ({ key, value }));
