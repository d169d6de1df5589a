/*
 * Draws the row of weekday names above the months, starting at the given first day and in the
 * calendar's language. Sundays take the holiday colour. The row is set off from what lies below it
 * by a platform-dependent edge.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FirstDay } from '@/kits/common/calendar/monthDays';
import { useWeekDays } from '@/kits/common/calendar/monthTexts';
import { raised } from '@/kits/common/raised';
import { isAndroid } from '@/platform/operatingSystem';
import { KZText } from '../components/KZText';
import { createThemedStyles } from '../theme/createThemedStyles';
import { useLocale } from './calendarContexts';

interface WeekdayHeaderProps {
  firstDay: FirstDay;
}

export const WeekdayHeader = memo(function WeekdayHeader({ firstDay }: WeekdayHeaderProps) {
  // The names also serve as React keys, so they have to differ within a week: single letters would
  // clash for Tuesday and Thursday.
  const weekDays = useWeekDays(firstDay, useLocale());
  const styles = useStyles();
  return (
    <View style={[styles.row, isAndroid() ? styles.raised : styles.shadow]}>
      {weekDays.map(({ name, isSunday }) => (
        <View key={name} style={styles.column}>
          <KZText variant="uiNormal" style={[styles.name, isSunday && styles.sunday]}>
            {name}
          </KZText>
        </View>
      ))}
    </View>
  );
});

/**
 * An offset of 1 with full opacity and no blur turns `shadow` into a sharp line under the row. Its
 * `zIndex` keeps the content that follows from covering that line.
 */
const useStyles = createThemedStyles((tokens, { KZSize }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      paddingHorizontal: KZSize.sm,
      backgroundColor: tokens.KZUiCalendarBgcolorPrimary,
    },
    raised: raised(1),
    shadow: {
      zIndex: 1,
      shadowColor: tokens.KZStyleLineBordercolorSubtle,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 1,
      shadowRadius: 0,
    },
    column: { flex: 1, paddingVertical: KZSize.xs },
    name: { color: tokens.KZStyleTextInkSecondary, textAlign: 'center' },
    sunday: { color: tokens.KZUiCalendarInkHoliday },
  }),
);
