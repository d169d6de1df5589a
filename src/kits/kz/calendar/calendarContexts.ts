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

export const kzCalendar = createCalendarContexts<DayConfig>((width) =>
  Math.floor(width / DAY_COLUMNS),
);

export const {
  LocaleContext,
  SizeContext,
  TodayContext,
  SetDateContext,
  DateContext,
  EndDateContext,
  HolidayConfigContext,
  DateConfigContext,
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
} = kzCalendar;

export const LegendConfigContext = createNamedContext<LegendConfig | undefined>(
  'LegendConfigContext',
  {},
);

const noEntries: LegendEntry[] = [];

export const useLegendConfig = () => useContext(LegendConfigContext);
export const useLegendConfigWithYearMonth = (year: number, month: number) =>
  readMonth(useLegendConfig(), year, month) ?? noEntries;

export const LocaleProvider = LocaleContext.Provider;
export const SizeProvider = SizeContext.Provider;
export const TodayProvider = TodayContext.Provider;
export const SetDateProvider = SetDateContext.Provider;
export const DateProvider = DateContext.Provider;
export const EndDateProvider = EndDateContext.Provider;
export const HolidayConfigProvider = HolidayConfigContext.Provider;
export const LegendConfigProvider = LegendConfigContext.Provider;
export const DateConfigProvider = DateConfigContext.Provider;
