/*
 * Lays out the days of one month as rows of cells under the calendar's shared width. The weeks
 * come from a hook that joins the month with the shared calendar values, and a press on a day goes
 * straight to the shared date setter. The drawn tree is memoised on its own, since a context
 * change gets past the memo around the component.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MonthGridProps, useMonthWeeks } from '@/kits/common/calendar/useMonthWeeks';
import { createThemedStyles } from '../theme/createThemedStyles';
import { kzCalendar, useSetDate, useSize } from './calendarContexts';
import { type CalendarColorConfig, DateCell, EmptyDateCell } from './DateCell';

interface KZMonthGridProps extends MonthGridProps {
  /**
   * Spread over a dated cell after its other props, so a key that both had would be taken from
   * here. It is also a dependency of the memoised tree: an object made anew at each render would
   * redraw the whole month.
   */
  colorConfig: CalendarColorConfig;
  /**
   * Reaches a cell only if its state says that it is today; another cell gets undefined.
   */
  todayLabel?: string;
}

export const MonthGrid = memo(function MonthGrid({
  colorConfig,
  todayLabel = 'Today',
  ...month
}: KZMonthGridProps) {
  const weeks = useMonthWeeks(kzCalendar, month);
  // Only the width is taken out, so a new size object with the same width leaves the memoised tree
  // alone.
  const { width } = useSize();
  const setDate = useSetDate();
  const styles = useStyles();

  // The shared values also tell of other months, which must not redraw this one.
  return useMemo(
    () => (
      <View style={[styles.grid, { width }]}>
        {weeks.map((week) => (
          <View key={week.key} style={styles.week}>
            {week.places.map(({ key, date, state: { isToday, ...state }, settings }) =>
              date ? (
                <DateCell
                  key={key}
                  date={date}
                  onPress={setDate}
                  {...state}
                  todayLabel={isToday ? todayLabel : undefined}
                  bottomItem={settings?.bottom?.item}
                  bottomItemType={settings?.bottom?.type}
                  bottomInk={settings?.bottom?.ink}
                  bottomLoading={settings?.bottom?.loading}
                  {...colorConfig}
                />
              ) : (
                <EmptyDateCell
                  key={key}
                  isInRange={state.isInRange}
                  selectedMidBackgroundColor={colorConfig.selectedMidBackgroundColor}
                />
              ),
            )}
          </View>
        ))}
      </View>
    ),
    [weeks, width, setDate, styles, colorConfig, todayLabel],
  );
});

const useStyles = createThemedStyles((tokens, { KZSize }) =>
  StyleSheet.create({
    grid: {
      paddingHorizontal: KZSize.sm,
      paddingVertical: KZSize.xs,
      backgroundColor: tokens.KZUiCalendarBgcolorPrimary,
    },
    week: { flexDirection: 'row' },
  }),
);
