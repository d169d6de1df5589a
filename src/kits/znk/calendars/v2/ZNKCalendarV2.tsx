import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { readMonth } from '@/kits/common/calendar/createCalendarContexts';
import {
  type CalendarMonthProps,
  MonthCalendar,
  type SingleDateProps,
} from '@/kits/common/calendar/MonthCalendar';
import { countWeeks, DAY_COLUMNS, type Month } from '@/kits/common/calendar/monthDays';
import { withRange } from '@/kits/common/calendar/withRange';
import { R } from '../../theme/R';
import { ThemeProvider } from '../../theme/ThemeContext';
import { ThemeDefault } from '../../theme/themeColorSets';
import { CalendarV2Month } from './CalendarV2Month';
import {
  type CalendarColorConfig,
  ColorConfigProvider,
  calendarV2,
  DEFAULT_COLOR_CONFIG,
  useHolidayConfig,
} from './calendarV2Contexts';

const HEADERS_HEIGHT = 60;
const HOLIDAYS_HEIGHT = 42;

interface CalendarV2ListProps extends SingleDateProps {
  minDate?: Date;
  maxDate?: Date;
  locale?: string;
  /** Side by side and paged when "horizontal", else one under another. */
  variant?: 'horizontal' | 'vertical';
  width?: number;
  firstDay?: 'mon' | 'sun';
  colorConfig?: Partial<CalendarColorConfig>;
  hideArrows?: boolean;
}

function CalendarV2List({
  variant = 'horizontal',
  width: wantedWidth,
  firstDay = 'mon',
  colorConfig,
  hideArrows = false,
  ...calendar
}: CalendarV2ListProps) {
  const window = useWindowDimensions();
  const width = wantedWidth ?? window.width;
  const horizontal = variant === 'horizontal';
  const holidays = useHolidayConfig();
  const [colors] = useState(() => ({ ...DEFAULT_COLOR_CONFIG, ...colorConfig }));
  const [heightOf] = useState(() => ({ year, month }: Month, monthWidth: number) => {
    const weeks = countWeeks(year, month, firstDay) * (monthWidth / DAY_COLUMNS);
    const badges = readMonth(holidays, year, month + 1) ? HOLIDAYS_HEIGHT : 0;
    return HEADERS_HEIGHT + weeks + badges;
  });
  const renderMonth = useCallback(
    (month: CalendarMonthProps) => (
      <CalendarV2Month {...month} firstDay={firstDay} hideArrows={hideArrows} />
    ),
    [firstDay, hideArrows],
  );
  return (
    // Its colours are the same in every theme, and so are the texts on them.
    <ThemeProvider value={ThemeDefault}>
      <ColorConfigProvider value={colors}>
        <MonthCalendar
          {...calendar}
          contexts={calendarV2}
          width={width}
          horizontal={horizontal}
          heightOf={heightOf}
          renderMonth={renderMonth}
          pagingEnabled={horizontal}
          style={styles.list}
        />
      </ColorConfigProvider>
    </ThemeProvider>
  );
}

export const ZNKCalendarV2 = withRange(CalendarV2List, calendarV2.EndDateContext);

const styles = StyleSheet.create({ list: { backgroundColor: R.color.lightPrimary } });
