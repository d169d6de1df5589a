/*
 * Draws one month from top to bottom: title bar, weekday names, grid of days and, unless hidden,
 * the holidays and the legend. The badge lists get only the year, the month and the direction, not
 * the entries themselves. Being memoised, a month is skipped when its parent renders again with
 * equal props.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { CalendarMonthProps } from '@/kits/common/calendar/MonthCalendar';
import type { FirstDay } from '@/kits/common/calendar/monthDays';
import { useSize } from './calendarContexts';
import type { CalendarColorConfig } from './DateCell';
import { HolidayBadgeList } from './HolidayBadgeList';
import { LegendBadgeList } from './LegendBadgeList';
import { MonthGrid } from './MonthGrid';
import { MonthTitleBar } from './MonthTitleBar';
import { WeekdayHeader } from './WeekdayHeader';

interface KZCalendarMonthProps extends CalendarMonthProps {
  firstDay: FirstDay;
  hideArrows: boolean;
  colorConfig: CalendarColorConfig;
  todayLabel?: string;
  hideHolidayBadges: boolean;
  hideLegendBadges: boolean;
  testID?: string;
}

export const CalendarMonth = memo(function CalendarMonth({
  onLayout,
  firstDay,
  colorConfig,
  todayLabel,
  hideHolidayBadges,
  hideLegendBadges,
  testID,
  ...titleBar
}: KZCalendarMonthProps) {
  // `titleBar` is whatever was not taken out above, including `hideArrows`, so a new prop of the
  // month reaches the title bar unless it is named there.
  const { year, month, horizontal, minDate, maxDate } = titleBar;
  const badges = { horizontal, year, month };
  // The width is read through a hook and not passed as a prop, so `renderMonth` need not change
  // with it.
  return (
    <View testID={testID} style={{ width: useSize().width }} onLayout={onLayout}>
      <MonthTitleBar {...titleBar} />
      <WeekdayHeader firstDay={firstDay} />
      <MonthGrid
        year={year}
        month={month}
        firstDay={firstDay}
        minDate={minDate}
        maxDate={maxDate}
        colorConfig={colorConfig}
        todayLabel={todayLabel}
      />
      {!hideHolidayBadges && <HolidayBadgeList {...badges} />}
      {!hideLegendBadges && <LegendBadgeList {...badges} />}
    </View>
  );
});
