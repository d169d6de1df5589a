import { dateUtils } from '@/shared/dates/dateUtils';

interface Span {
  /** The first and the last day that can be picked. */
  first: Date;
  last: Date;
  /** The month of this day is shown first. */
  picked?: Date | null;
}

/** Has a calendar list the months in which a day can be picked, and no others. */
export function spanCalendar({ first, last, picked }: Span) {
  const current = picked ?? first;
  const countMonths = (from: Date, to: Date) =>
    Math.max(0, dateUtils.differenceInCalendarMonths(to, from));
  return {
    minDate: first,
    maxDate: last,
    current,
    pastScrollRange: countMonths(first, current),
    futureScrollRange: countMonths(current, last),
  };
}
