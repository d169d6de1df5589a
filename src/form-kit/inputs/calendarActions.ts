import type { ByMonth, MonthHolidays } from '@/kits/common/calendar/createCalendarContexts';
import type { FetchAction } from '@/shared/store/types';

export const CalendarActionConst = {
  FETCH_PUBLIC_HOLIDAY_ACTION: 'LOCALE/CALENDAR/PUBLIC_HOLIDAY',
} as const;

export interface PublicHolidays {
  /** By year, and by month from 1 on. */
  holidays?: ByMonth<MonthHolidays>;
}

/** Asks for public holidays: of the months from one on, as many as the last number says. */
export const actionFetchPublicHoliday = (
  year: number,
  month: number,
  monthCount: number,
): FetchAction<PublicHolidays> => ({
  type: CalendarActionConst.FETCH_PUBLIC_HOLIDAY_ACTION,
  fetch: ({ localeService }) =>
    localeService.fetch('GET', `/holidays/${year}/${month}/${monthCount}`),
});
