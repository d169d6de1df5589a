import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FirstDay } from '@/kits/common/calendar/monthDays';
import { useWeekDays } from '@/kits/common/calendar/monthTexts';
import { raised } from '@/kits/common/raised';
import { isAndroid } from '@/platform/operatingSystem';
import { ZNKText } from '../../controls/ZNKText';
import { R } from '../../theme/R';
import { useLocale } from './calendarV2Contexts';

interface CalendarV2WeekDaysProps {
  firstDay: FirstDay;
}

export const CalendarV2WeekDays = memo(function CalendarV2WeekDays({
  firstDay,
}: CalendarV2WeekDaysProps) {
  const weekDays = useWeekDays(firstDay, useLocale());
  return (
    <View style={[styles.row, isAndroid() ? styles.raised : styles.shadow]}>
      {weekDays.map(({ name, isSunday }) => (
        <View key={name} style={styles.day}>
          <ZNKText variant="ui-tiny" style={isSunday ? styles.sunday : styles.workday}>
            {name}
          </ZNKText>
        </View>
      ))}
    </View>
  );
});

const { color, spacing } = R;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  raised: raised(1),
  shadow: { shadowColor: color.lightNeutral, shadowOffset: { width: 0, height: 1 } },
  day: { flex: 1, alignItems: 'center', paddingVertical: spacing.xxs },
  workday: { color: color.textSecondary },
  sunday: { color: color.textAlert },
});
