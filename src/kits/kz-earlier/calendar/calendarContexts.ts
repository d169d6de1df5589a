import { createKZCalendarContexts } from '@/kits/kz/calendar/calendarContexts';

/** Of this edition alone: what stands around a newer calendar doesn't reach those of this one. */
export const earlierCalendar = createKZCalendarContexts();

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
} = earlierCalendar;
