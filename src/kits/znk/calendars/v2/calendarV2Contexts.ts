import { type ReactNode, useContext } from 'react';
import {
  createCalendarContexts,
  createNamedContext,
} from '@/kits/common/calendar/createCalendarContexts';
import { DAY_COLUMNS } from '@/kits/common/calendar/monthDays';
import type { TextInk } from '../../controls/ZNKText';
import { R } from '../../theme/R';

interface CalendarDayItem {
  /** A text, or anything that can be drawn. */
  item?: ReactNode;
  ink?: TextInk;
}

export interface CalendarDayConfig {
  /** The day cannot be picked. */
  disabled?: boolean;
  /** Above the number of the day. */
  top?: CalendarDayItem;
  /** Below it. While `loading`, an indicator takes its place. */
  bottom?: CalendarDayItem & { loading?: boolean };
}

export const DEFAULT_COLOR_CONFIG = {
  tintColor: R.color.uiBlueSecondary,
  selectedDateBackgroundColor: R.color.uiBlueLight,
  selectedDateBorderColor: R.color.uiBluePrimary,
  selectedMidBackgroundColor: R.color.uiBlueSecondary,
};

export type CalendarColorConfig = Record<keyof typeof DEFAULT_COLOR_CONFIG, string>;

export const calendarV2 = createCalendarContexts<CalendarDayConfig>((width) => width / DAY_COLUMNS);

const ColorConfigContext = createNamedContext<CalendarColorConfig>(
  'ColorConfigContext',
  DEFAULT_COLOR_CONFIG,
);

export const LocaleProvider = calendarV2.LocaleContext.Provider;
export const SizeProvider = calendarV2.SizeContext.Provider;
export const TodayProvider = calendarV2.TodayContext.Provider;
export const DateProvider = calendarV2.DateContext.Provider;
export const EndDateProvider = calendarV2.EndDateContext.Provider;
export const SetDateProvider = calendarV2.SetDateContext.Provider;
export const HolidayConfigProvider = calendarV2.HolidayConfigContext.Provider;
export const DateConfigProvider = calendarV2.DateConfigContext.Provider;
export const ColorConfigProvider = ColorConfigContext.Provider;

export const useColorConfig = () => useContext(ColorConfigContext);
export const {
  useLocale,
  useSize,
  useToday,
  useDate,
  useEndDate,
  useSetDate,
  useHolidayConfig,
  useHolidayConfigWithYearMonth,
  useDateConfigWithYearMonth,
} = calendarV2;
