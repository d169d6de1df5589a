/*
 * Adds up the height of a month from theme sizes alone, so that it is known without a layout pass.
 * The sum repeats the paddings in the styles of the title bar, weekday header, grid and legend,
 * and has to change along with them.
 */
import { readMonth } from '@/kits/common/calendar/createCalendarContexts';
import { countWeeks, type FirstDay, type Month } from '@/kits/common/calendar/monthDays';
import type { KZComponents } from '../theme/componentTokens';
import type { KZPrimitives } from '../theme/KZPrimitives';
import type { HolidayConfig, LegendConfig } from './calendarContexts';

interface MonthContent {
  firstDay: FirstDay;
  /** Those that are shown under the months. */
  holidays?: HolidayConfig;
  legends?: LegendConfig;
}

/** How high a month is above and below the next ones, before it is drawn. */
export function expectedMonthHeight(
  { year, month }: Month,
  { firstDay, holidays, legends }: MonthContent,
  { KZUiButtonHeightInset, KZUiCalendarDatecellHeight }: KZComponents,
  { KZSize: { xs, sm, md }, KZTypography }: KZPrimitives,
): number {
  const titleBar = KZUiButtonHeightInset + 2 * sm;
  const weekdays = KZTypography.uiNormal.lineHeight + 2 * xs;
  // With five weeks, cells 40 high and an `xs` of 4, this would be 5 * 40 + 2 * 4 = 208.
  const grid = countWeeks(year, month, firstDay) * KZUiCalendarDatecellHeight + 2 * xs;
  const badge = KZTypography.uiSmall.lineHeight;
  const holidayBadges = readMonth(holidays, year, month + 1) ? badge + 2 * sm : 0;
  // An empty list adds nothing, as the legend then draws nothing. Otherwise one row is assumed,
  // with `sm` inside the badge and `md` around it, above and below.
  const legendBadges = readMonth(legends, year, month + 1)?.length ? badge + 2 * (sm + md) : 0;
  return titleBar + weekdays + grid + holidayBadges + legendBadges;
}
