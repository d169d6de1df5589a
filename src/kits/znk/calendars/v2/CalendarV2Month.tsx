import { memo } from 'react';
import { View } from 'react-native';
import type { CalendarMonthProps } from '@/kits/common/calendar/MonthCalendar';
import type { FirstDay } from '@/kits/common/calendar/monthDays';
import { CalendarV2HolidayBadges } from './CalendarV2HolidayBadges';
import { CalendarV2MonthGrid } from './CalendarV2MonthGrid';
import { CalendarV2MonthHeader } from './CalendarV2MonthHeader';
import { CalendarV2WeekDays } from './CalendarV2WeekDays';
import { useSize } from './calendarV2Contexts';

interface CalendarV2MonthProps extends CalendarMonthProps {
  firstDay: FirstDay;
  hideArrows?: boolean;
}

export const CalendarV2Month = memo(function CalendarV2Month({
  onLayout,
  firstDay,
  ...header
}: CalendarV2MonthProps) {
  const { year, month, horizontal, minDate, maxDate } = header;
  return (
    <View style={{ width: useSize().width }} onLayout={onLayout}>
      <CalendarV2MonthHeader {...header} />
      <CalendarV2WeekDays firstDay={firstDay} />
      <CalendarV2MonthGrid
        year={year}
        month={month}
        firstDay={firstDay}
        minDate={minDate}
        maxDate={maxDate}
      />
      <CalendarV2HolidayBadges horizontal={horizontal} year={year} month={month} />
    </View>
  );
});
