import { useMemo } from 'react';
import { dateToString } from '../dateToString';
import { DAY_COLUMNS, type FirstDay } from './monthDays';

const titleOf = (year: number, month: number, locale: string) =>
  dateToString(new Date(year, month, 1), 'MMMM yyyy', { locale });

/** The name of a month, and those of its neighbours for the arrows that lead there. */
export const useMonthTitles = (year: number, month: number, locale: string) =>
  useMemo(
    () => ({
      title: titleOf(year, month, locale),
      previousTitle: titleOf(year, month - 1, locale),
      nextTitle: titleOf(year, month + 1, locale),
    }),
    [year, month, locale],
  );

/** The short names of the days of a week. */
export const useWeekDays = (firstDay: FirstDay, locale: string) =>
  useMemo(() => {
    // The 26th of March 1995 was a Sunday.
    const start = firstDay === 'sun' ? 26 : 27;
    return Array.from({ length: DAY_COLUMNS }, (_, index) => {
      const day = new Date(1995, 2, start + index);
      return {
        name: dateToString(day, 'iii', { locale }),
        isSunday: day.getDay() === 0,
      };
    });
  }, [firstDay, locale]);
