import { createContext, useContext, useState } from 'react';
import { Dimensions } from 'react-native';

/** A record by year and by month, where January is 1. */
export type ByMonth<Value> = Record<number, Record<number, Value | undefined> | undefined>;

/** The names of each holiday, by the day of the month. */
export type MonthHolidays = Record<number, string[]>;

const nothing = {};

export const readMonth = <Value>(
  config: ByMonth<Value> | undefined,
  year: number,
  month: number,
): Value | undefined => config?.[year]?.[month];

export function createNamedContext<Value>(name: string, value: Value) {
  const context = createContext(value);
  context.displayName = name;
  return context;
}

/**
 * The values that the parts of one kit's calendar share, and their readers. `DaySettings` is what a screen may
 * say of a single day.
 */
export function createCalendarContexts<DaySettings extends { disabled?: boolean }>(
  cellSizeOf: (width: number) => number,
) {
  type MonthSettings = Record<number, DaySettings>;

  const LocaleContext = createNamedContext('LocaleContext', 'en');
  const SizeContext = createNamedContext('SizeContext', Dimensions.get('window').width);
  const TodayContext = createNamedContext<Date | undefined>('TodayContext', undefined);
  const SetDateContext = createNamedContext<(date: Date) => void>('SetDateContext', () => {});
  const DateContext = createNamedContext<Date | undefined>('DateContext', undefined);
  const EndDateContext = createNamedContext<Date | undefined>('EndDateContext', undefined);
  const HolidayConfigContext = createNamedContext<ByMonth<MonthHolidays> | undefined>(
    'HolidayConfigContext',
    nothing,
  );
  const DateConfigContext = createNamedContext<ByMonth<MonthSettings> | undefined>(
    'DateConfigContext',
    nothing,
  );

  return {
    LocaleContext,
    SizeContext,
    TodayContext,
    SetDateContext,
    DateContext,
    EndDateContext,
    HolidayConfigContext,
    DateConfigContext,
    useLocale: () => useContext(LocaleContext),
    useSize: () => {
      const width = useContext(SizeContext);
      return { width, cellSize: cellSizeOf(width) };
    },
    /** Without a provider it is the day on which the reader was first drawn. */
    useToday: () => {
      const [openingDay] = useState(() => new Date());
      return useContext(TodayContext) ?? openingDay;
    },
    useSetDate: () => useContext(SetDateContext),
    useDate: () => useContext(DateContext),
    useEndDate: () => useContext(EndDateContext),
    useHolidayConfig: () => useContext(HolidayConfigContext),
    useHolidayConfigWithYearMonth: (year: number, month: number): MonthHolidays =>
      readMonth(useContext(HolidayConfigContext), year, month) ?? nothing,
    useDateConfig: () => useContext(DateConfigContext),
    useDateConfigWithYearMonth: (year: number, month: number): MonthSettings =>
      readMonth(useContext(DateConfigContext), year, month) ?? nothing,
  };
}

export type CalendarContexts<DaySettings extends { disabled?: boolean }> = ReturnType<
  typeof createCalendarContexts<DaySettings>
>;
