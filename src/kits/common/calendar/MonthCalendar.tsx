import { type ReactElement, useCallback, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { CalendarContexts } from './createCalendarContexts';
import { type ListedMonth, MonthList, type MonthListProps } from './MonthList';
import { isDate, isInMonth, monthsBetween } from './monthDays';

/** What a calendar hands to each of its months. */
export interface CalendarMonthProps extends ListedMonth {
  horizontal: boolean;
  minDate: Date;
  maxDate: Date;
}

export interface SingleDateProps {
  date?: Date;
  onChange: (date: Date) => void;
}

interface MonthCalendarProps
  extends SingleDateProps,
    Omit<MonthListProps, 'months' | 'startIndex' | 'renderMonth'> {
  /** Those of the kit. */
  contexts: Pick<
    CalendarContexts<object>,
    'LocaleContext' | 'SizeContext' | 'TodayContext' | 'DateContext' | 'SetDateContext' | 'useToday'
  >;
  /** Today, unless given. */
  minDate?: Date;
  /** A year from today, unless given. */
  maxDate?: Date;
  locale?: string;
  renderMonth: (month: CalendarMonthProps) => ReactElement;
}

const aYearAfter = (date: Date) =>
  new Date(date.getFullYear() + 1, date.getMonth(), date.getDate());

/** The months from a first to a last date, with what their parts share. It marks the date that it is given. */
export function MonthCalendar({
  contexts: { LocaleContext, SizeContext, TodayContext, DateContext, SetDateContext, useToday },
  date,
  onChange,
  minDate,
  maxDate,
  locale = 'en',
  renderMonth,
  ...list
}: MonthCalendarProps) {
  const { horizontal, width } = list;
  const today = useToday();
  const [span] = useState(() => {
    const first = isDate(minDate) ? minDate : today;
    const last = isDate(maxDate) ? maxDate : aYearAfter(today);
    const months = monthsBetween(first, last);
    const position = isDate(date) ? months.findIndex((month) => isInMonth(date, month)) : 0;
    return { first, last, months, startIndex: Math.max(position, 0) };
  });

  const report = useLatest(onChange);
  const setDate = useCallback((day: Date) => report.current(day), [report]);

  const renderWithLimits = useCallback(
    (month: ListedMonth) =>
      renderMonth({ ...month, horizontal, minDate: span.first, maxDate: span.last }),
    [renderMonth, horizontal, span],
  );

  return (
    <LocaleContext value={locale}>
      <SizeContext value={width}>
        <TodayContext value={today}>
          <DateContext value={date}>
            <SetDateContext value={setDate}>
              <MonthList
                {...list}
                months={span.months}
                startIndex={span.startIndex}
                renderMonth={renderWithLimits}
              />
            </SetDateContext>
          </DateContext>
        </TodayContext>
      </SizeContext>
    </LocaleContext>
  );
}
