/*
 * Settles the width, the colours, the expected heights and the drawing of a month, and leaves the
 * list of months to the shared `MonthCalendar`. A press on a day arrives in `pick`, which may move
 * the list before it reports the date. Two months side by side share one pair of floating arrows,
 * whose state follows the list through `onCurrentChange`. `withRange` wraps the whole to accept a
 * range as well.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  type CalendarMonthProps,
  MonthCalendar,
  type SingleDateProps,
} from '@/kits/common/calendar/MonthCalendar';
import type { MonthListHandle } from '@/kits/common/calendar/MonthList';
import { isDate, type Month, monthOf, monthsAfter } from '@/kits/common/calendar/monthDays';
import { withRange } from '@/kits/common/calendar/withRange';
import { createThemedStyles } from '../theme/createThemedStyles';
import { useKZTheme } from '../theme/useKZTheme';
import { CalendarMonth } from './CalendarMonth';
import { kzCalendar, useHolidayConfig, useLegendConfig, useToday } from './calendarContexts';
import type { CalendarColorConfig } from './DateCell';
import { expectedMonthHeight } from './expectedMonthHeight';
import { FloatingArrows } from './FloatingArrows';

const MIN_WIDTH = 320;
const MAX_WIDTH = 560;
/**
 * Read by both the expected height and the drawn grid: with another first day the same month can
 * take a different number of weeks.
 */
const FIRST_DAY = 'mon';

interface SingleDateCalendarProps extends SingleDateProps {
  minDate?: Date;
  maxDate?: Date;
  locale?: string;
  /** Side by side and paged when "horizontal", else one under another. */
  variant?: 'horizontal' | 'vertical';
  /** Of one month. */
  width?: number;
  /** How many months stand side by side. */
  numberOfRenderedMonth?: number;
  /** Whether a pick in a later month than the first one in view moves on by a month. */
  autoScrollToSelectedDate?: boolean;
  colorConfig?: Partial<CalendarColorConfig>;
  hideArrows?: boolean;
  todayLabel?: string;
  hideHolidayBadges?: boolean;
  hideLegendBadges?: boolean;
  testID?: string;
}

function SingleDateCalendar({
  date,
  onChange,
  minDate,
  maxDate,
  locale = 'en',
  variant = 'horizontal',
  width: wantedWidth,
  numberOfRenderedMonth = 1,
  autoScrollToSelectedDate = false,
  colorConfig,
  hideArrows = false,
  todayLabel,
  hideHolidayBadges = false,
  hideLegendBadges = false,
  testID,
}: SingleDateCalendarProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const list = useRef<MonthListHandle>(null);
  const horizontal = variant === 'horizontal';
  const hasFloatingArrows = horizontal && numberOfRenderedMonth === 2;
  const widest = Math.min(useWindowDimensions().width, MAX_WIDTH);
  // The lower limit is applied last and so wins. In a window of 800 a wanted 300 becomes 320 and a
  // wanted 600 becomes 560; in a window of 300 the month is 320 wide.
  const width = Math.max(Math.min(wantedWidth ?? widest, widest), MIN_WIDTH);

  const holidays = useHolidayConfig();
  const legends = useLegendConfig();
  // State keeps the function of the first render, so the list gets the same one every time. It
  // goes on using the holidays, legends and tokens of that render. Hidden badges are left out, as
  // they take no height.
  const [heightOf] = useState(() => (month: Month) => {
    const content = {
      firstDay: FIRST_DAY,
      holidays: hideHolidayBadges ? undefined : holidays,
      legends: hideLegendBadges ? undefined : legends,
    } as const;
    return expectedMonthHeight(month, content, KZComponents, KZPrimitives);
  });

  const {
    selectedDateBackgroundColor = KZComponents.KZUiCalendarBgcolorSelected,
    selectedDateBorderColor = KZComponents.KZUiCalendarBordercolorSelected,
    selectedMidBackgroundColor = KZComponents.KZUiCalendarBgcolorSelected,
  } = colorConfig ?? {};
  // Depends on the three colours and not on `colorConfig`, so a caller that writes the object
  // inline does not make every month draw again.
  const colors = useMemo(
    () => ({ selectedDateBackgroundColor, selectedDateBorderColor, selectedMidBackgroundColor }),
    [selectedDateBackgroundColor, selectedDateBorderColor, selectedMidBackgroundColor],
  );

  // Must stay the same function while nothing that it uses changes. The months lose their own
  // arrows when the floating pair is there.
  const renderMonth = useCallback(
    (month: CalendarMonthProps) => (
      <CalendarMonth
        {...month}
        firstDay={FIRST_DAY}
        hideArrows={hideArrows || hasFloatingArrows}
        colorConfig={colors}
        todayLabel={todayLabel}
        hideHolidayBadges={hideHolidayBadges}
        hideLegendBadges={hideLegendBadges}
        testID="monthCell"
      />
    ),
    [hideArrows, hasFloatingArrows, colors, todayLabel, hideHolidayBadges, hideLegendBadges],
  );

  const today = useToday();
  // Starts at the month of `date`, else of `minDate`, else of today. Neither end counts as reached
  // until the list reports where it is.
  const [view, setView] = useState(() => ({
    current: monthOf([date, minDate].find(isDate) ?? today),
    isAtFirst: false,
    isAtLast: false,
  }));
  // The index is that of the left one of two months. Of five months, index 3 shows the last two
  // and sets `isAtLast`, index 4 keeps what was set before, and a lower index clears it. Reading
  // the former state in the update keeps this callback free of dependencies.
  const updateArrowEdges = useCallback((index: number, months: Month[]) => {
    // Only at the end of a month's way can it be the last one, which shows no more than the one before.
    const last = months.length - 2;
    setView(({ isAtLast }) => ({
      current: months[index],
      isAtFirst: index === 0,
      isAtLast: index === last || (index > last && isAtLast),
    }));
  }, []);

  // Compares the day with the first month in view, so a pick in the right one of two months moves
  // the list on by one. `onChange` stands outside of the `try`: the date is reported even when the
  // comparison or the move throws.
  function pick(day: Date) {
    if (autoScrollToSelectedDate && list.current) {
      try {
        if (monthsAfter(day, list.current.getCurrent()) > 0) list.current.next();
      } catch (failure) {
        console.error(`failed to parse date object: ${failure}`);
      }
    }
    onChange(day);
  }

  const months = (
    <MonthCalendar
      contexts={kzCalendar}
      ref={list}
      date={date}
      onChange={pick}
      minDate={minDate}
      maxDate={maxDate}
      locale={locale}
      width={width}
      horizontal={horizontal}
      monthsInView={horizontal ? numberOfRenderedMonth : 1}
      pagingEnabled={horizontal}
      heightOf={heightOf}
      renderMonth={renderMonth}
      onCurrentChange={hasFloatingArrows ? updateArrowEdges : undefined}
      testID={testID}
      style={useStyles().list}
    />
  );
  if (!hasFloatingArrows) return months;
  // The arrows are placed absolutely, so this view gives them the width to spread over: two months
  // of 560 make 1120. They read the ref only when pressed, as it is still empty during the first
  // render.
  return (
    <View style={{ width: width * numberOfRenderedMonth }}>
      {months}
      <FloatingArrows
        {...view}
        locale={locale}
        previous={() => list.current?.previous()}
        next={() => list.current?.next()}
      />
    </View>
  );
}

/** Picks a date, or a range of dates when `date` is a list. */
export const KZCalendar = withRange(SingleDateCalendar, kzCalendar.EndDateContext);

const useStyles = createThemedStyles((tokens) =>
  StyleSheet.create({ list: { backgroundColor: tokens.KZUiCalendarBgcolorPrimary } }),
);
