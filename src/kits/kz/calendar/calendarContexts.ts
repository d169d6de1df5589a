import { type ReactElement, useContext } from 'react';
import {
  type ByMonth,
  createCalendarContexts,
  createNamedContext,
  type MonthHolidays,
  readMonth,
} from '@/kits/common/calendar/createCalendarContexts';
import { DAY_COLUMNS } from '@/kits/common/calendar/monthDays';
import type { KZTextInk } from '../components/KZText';
import type { BottomItemType } from './bottomItems';

export { DAY_COLUMNS };

/** What a day shows under its number. */
export interface BottomItemConfig {
  /** A text such as a price, or a ready-made element. */
  item?: string | ReactElement;
  /** A marker, drawn in place of the item. */
  type?: BottomItemType;
  /** The colour of a text. */
  ink?: KZTextInk;
  /** Whether an indicator takes the place of both. */
  loading?: boolean;
}

export interface DayConfig {
  /** The day cannot be picked. */
  disabled?: boolean;
  bottom?: BottomItemConfig;
}

export interface LegendEntry {
  /** A marker, or a ready-made element. */
  legendType: BottomItemType | ReactElement;
  definition: string;
}

export type HolidayConfig = ByMonth<MonthHolidays>;
export type DateConfig = ByMonth<Record<number, DayConfig>>;
export type LegendConfig = ByMonth<LegendEntry[]>;

const noEntries: LegendEntry[] = [];

/** What the parts of the calendar share. Each edition has values of its own. */
export function createKZCalendarContexts() {
  const contexts = createCalendarContexts<DayConfig>((width) => Math.floor(width / DAY_COLUMNS));
  const LegendConfigContext = createNamedContext<LegendConfig | undefined>(
    'LegendConfigContext',
    {},
  );
  return {
    ...contexts,
    useLegendConfig: () => useContext(LegendConfigContext),
    useLegendConfigWithYearMonth: (year: number, month: number) =>
      readMonth(useContext(LegendConfigContext), year, month) ?? noEntries,
    LocaleProvider: contexts.LocaleContext.Provider,
    SizeProvider: contexts.SizeContext.Provider,
    TodayProvider: contexts.TodayContext.Provider,
    SetDateProvider: contexts.SetDateContext.Provider,
    DateProvider: contexts.DateContext.Provider,
    EndDateProvider: contexts.EndDateContext.Provider,
    HolidayConfigProvider: contexts.HolidayConfigContext.Provider,
    DateConfigProvider: contexts.DateConfigContext.Provider,
    LegendConfigProvider: LegendConfigContext.Provider,
  };
}

export const kzCalendar = createKZCalendarContexts();

export const {
  LocaleProvider,
  SizeProvider,
  TodayProvider,
  SetDateProvider,
  DateProvider,
  EndDateProvider,
  HolidayConfigProvider,
  DateConfigProvider,
  LegendConfigProvider,
  useLocale,
  useSize,
  useToday,
  useSetDate,
  useDate,
  useEndDate,
  useHolidayConfig,
  useHolidayConfigWithYearMonth,
  useDateConfig,
  useDateConfigWithYearMonth,
  useLegendConfig,
  useLegendConfigWithYearMonth,
} = kzCalendar;
