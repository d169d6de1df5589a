import type { MonthHolidays } from './createCalendarContexts';

/** Every name of every holiday in a month, the days in order. */
export const listHolidays = (holidays: MonthHolidays) =>
  Object.entries(holidays).flatMap(([day, names]) =>
    names.map((holiday) => ({ key: `${day}-${holiday}`, day, holiday })),
  );
