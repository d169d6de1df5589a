import { createContext, memo, useContext, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  type ByMonth,
  type MonthHolidays,
  readMonth,
} from '@/kits/common/calendar/createCalendarContexts';
import { DAY_COLUMNS, type FirstDay, getDates, type Month } from '@/kits/common/calendar/monthDays';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { getCalendarNames, nameDay, nameMonth } from './calendarLocales';
import { type DateText, type MarkedDates, toDate, toDateText } from './calendarUtils';
import { dayWidth, TOTAL_HEIGHT, ZNKDateCell } from './ZNKDateCell';
import { ZNKHolidayList } from './ZNKHolidayList';

const TITLE_HEIGHT = R.typography.fontSize.medium + 20;
const WEEK_DAYS_HEIGHT = R.typography.fontSize.small + 20;
const GRID_MARGIN = 7;
const FOOTER_HEIGHT = 30;
export const MONTH_HEIGHT =
  TITLE_HEIGHT + WEEK_DAYS_HEIGHT + GRID_MARGIN + 6 * TOTAL_HEIGHT + FOOTER_HEIGHT;

/** The marks of all days. They change at every press, and must not redraw the list of months. */
export const MarkedDatesContext = createContext<MarkedDates>({});

interface ZNKCalendarMonthProps extends Month {
  locale: string;
  firstDay: Exclude<FirstDay, string>;
  calendarWidth: number;
  holidays: ByMonth<MonthHolidays>;
  isHoliday: (day: DateText) => boolean;
  isDisabled: (day: DateText) => boolean;
  onDayPress: (day: DateText) => void;
}

export const ZNKCalendarMonth = memo(function ZNKCalendarMonth({
  year,
  month,
  locale,
  firstDay,
  calendarWidth,
  holidays,
  isHoliday,
  isDisabled,
  onDayPress,
}: ZNKCalendarMonthProps) {
  const { darkPrimary, lightPrimary, lightSecondary } = useTheme();
  const markedDates = useContext(MarkedDatesContext);
  const names = getCalendarNames(locale);
  const weeks = useMemo(() => {
    const days = getDates(year, month, firstDay).map((date) => date && toDateText(date));
    return Array.from({ length: days.length / DAY_COLUMNS }, (_, week) =>
      days.slice(week * DAY_COLUMNS, (week + 1) * DAY_COLUMNS),
    );
  }, [year, month, firstDay]);
  const holidayList = readMonth(holidays, year, month + 1);
  const width = dayWidth(calendarWidth);
  const dayStyle = useMemo(() => ({ backgroundColor: lightPrimary }), [lightPrimary]);

  return (
    <View style={[styles.month, { width: calendarWidth, borderColor: lightSecondary }]}>
      <View style={styles.title}>
        <Text accessibilityRole="header" style={[styles.titleText, { color: darkPrimary }]}>
          {nameMonth(new Date(year, month, 1), locale)}
        </Text>
      </View>
      <View style={styles.weekDays}>
        {weeks[0].map((_, column) => {
          const day = (firstDay + column) % DAY_COLUMNS;
          return (
            <Text
              key={names.dayNames[day]}
              accessibilityLabel={names.dayNames[day]}
              style={[styles.weekDay, { width }]}
            >
              {names.dayNamesShort[day]}
            </Text>
          );
        })}
      </View>
      {weeks.map((days, week) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a week is nothing but its place in the month
        <View key={week} style={styles.week}>
          {days.map((day, column) =>
            day ? (
              <ZNKDateCell
                key={day}
                date={day}
                name={nameDay(toDate(day), locale)}
                marking={markedDates[day]}
                onDayPress={onDayPress}
                style={dayStyle}
                isHoliday={isHoliday(day)}
                calendarWidth={calendarWidth}
                disabled={isDisabled(day) || markedDates[day]?.disabled === true}
                accessibilityLabel="label_day"
              />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: a blank is nothing but its place in the week
              <View key={column} style={{ width }} />
            ),
          )}
        </View>
      ))}
      {holidayList && <ZNKHolidayList holidayList={holidayList} />}
    </View>
  );
});

const { border, spacing, typography } = R;

const styles = StyleSheet.create({
  month: {
    height: MONTH_HEIGHT,
    paddingHorizontal: spacing.xxs,
    borderTopWidth: border.width.thin,
  },
  title: {
    height: TITLE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.xs,
  },
  titleText: { ...typography.weightBold, fontSize: typography.fontSize.medium },
  weekDays: {
    flexDirection: 'row',
    justifyContent: 'center',
    height: WEEK_DAYS_HEIGHT,
    paddingTop: spacing.m,
    marginBottom: GRID_MARGIN,
  },
  weekDay: { ...typography.uiTiny, color: R.color.uiDarkSecondary, textAlign: 'center' },
  /** Without spaces between the days, which would cut the band of a period. */
  week: { flexDirection: 'row', justifyContent: 'center' },
});
