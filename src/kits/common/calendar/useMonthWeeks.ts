import { useMemo } from 'react';
import { dateToString } from '../dateToString';
import type { CalendarContexts } from './createCalendarContexts';
import { DAY_COLUMNS, type FirstDay, getDates, type Month, placeOf } from './monthDays';

/** What the grid of a month decides about each of its places. */
export interface PlaceState {
  /** The whole date in words, for screen readers. */
  name: string;
  isSelected: boolean;
  isStartDate: boolean;
  isEndDate: boolean;
  isInRange: boolean;
  isToday: boolean;
  isHoliday: boolean;
  isDisabled: boolean;
}

export interface MonthGridProps extends Month {
  firstDay: FirstDay;
  minDate: Date;
  maxDate: Date;
}

/**
 * The weeks of a month's grid and the state of each place, which is blank where there is no date. They stay the
 * same until something changes in this very month.
 */
export function useMonthWeeks<DaySettings extends { disabled?: boolean }>(
  contexts: CalendarContexts<DaySettings>,
  { year, month, firstDay, minDate, maxDate }: MonthGridProps,
) {
  const dates = useMemo(() => getDates(year, month, firstDay), [year, month, firstDay]);
  const locale = contexts.useLocale();
  const names = useMemo(
    () => dates.map((date) => (date ? dateToString(date, 'd MMMM yyyy', { locale }) : '')),
    [dates, locale],
  );
  const find = (day?: Date) => placeOf(day, { year, month }, dates);
  const start = find(contexts.useDate());
  const end = find(contexts.useEndDate());
  const today = find(contexts.useToday());
  const first = find(minDate);
  const last = find(maxDate);
  const holidays = contexts.useHolidayConfigWithYearMonth(year, month + 1);
  const settings = contexts.useDateConfigWithYearMonth(year, month + 1);

  return useMemo(() => {
    const isRange = !Number.isNaN(start) && !Number.isNaN(end);
    const places = dates.map((date, index) => {
      const day = date?.getDate() ?? 0;
      const state: PlaceState = {
        name: names[index],
        isSelected: !isRange && index === start,
        isStartDate: isRange && index === start,
        isEndDate: isRange && index === end,
        isInRange: start < index && index < end,
        isToday: index === today,
        isHoliday: date?.getDay() === 0 || day in holidays,
        isDisabled: index < first || index > last || settings[day]?.disabled === true,
      };
      return { key: `${year}-${month}-${index}`, date, state, settings: settings[day] };
    });
    return Array.from({ length: places.length / DAY_COLUMNS }, (_, week) => ({
      key: `calRow${week}-${year}-${month}`,
      places: places.slice(week * DAY_COLUMNS, (week + 1) * DAY_COLUMNS),
    }));
  }, [year, month, dates, names, start, end, today, first, last, holidays, settings]);
}
