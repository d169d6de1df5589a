import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MonthGridProps, useMonthWeeks } from '@/kits/common/calendar/useMonthWeeks';
import { CalendarV2DateCell, EmptyDateCell } from './CalendarV2DateCell';
import { calendarV2, useColorConfig, useSetDate, useSize } from './calendarV2Contexts';

export const CalendarV2MonthGrid = memo(function CalendarV2MonthGrid(props: MonthGridProps) {
  const weeks = useMonthWeeks(calendarV2, props);
  const { width, cellSize } = useSize();
  const setDate = useSetDate();
  const colors = useColorConfig();

  // The shared values also tell of other months, which must not redraw this one.
  return useMemo(
    () => (
      <View style={{ width }}>
        {weeks.map((week) => (
          <View key={week.key} style={styles.week}>
            {week.places.map(({ key, date, state, settings }) =>
              date ? (
                <CalendarV2DateCell
                  key={key}
                  date={date}
                  onPress={setDate}
                  {...state}
                  topItem={settings?.top?.item}
                  topInk={settings?.top?.ink}
                  bottomItem={settings?.bottom?.item}
                  bottomInk={settings?.bottom?.ink}
                  bottomLoading={settings?.bottom?.loading}
                  cellSize={cellSize}
                  {...colors}
                />
              ) : (
                <EmptyDateCell
                  key={key}
                  isInRange={state.isInRange}
                  cellSize={cellSize}
                  selectedMidBackgroundColor={colors.selectedMidBackgroundColor}
                />
              ),
            )}
          </View>
        ))}
      </View>
    ),
    [weeks, width, cellSize, setDate, colors],
  );
});

const styles = StyleSheet.create({ week: { flexDirection: 'row', justifyContent: 'center' } });
