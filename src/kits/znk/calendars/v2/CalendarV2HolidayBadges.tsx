import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BadgeStrip } from '@/kits/common/calendar/BadgeStrip';
import { listHolidays } from '@/kits/common/calendar/listHolidays';
import type { Month } from '@/kits/common/calendar/monthDays';
import { ZNKText } from '../../controls/ZNKText';
import { R } from '../../theme/R';
import { useHolidayConfigWithYearMonth } from './calendarV2Contexts';

interface CalendarV2HolidayBadgeProps {
  day: string;
  holiday: string;
}

export const CalendarV2HolidayBadge = memo(function CalendarV2HolidayBadge({
  day,
  holiday,
}: CalendarV2HolidayBadgeProps) {
  return (
    <View style={styles.badge}>
      <ZNKText variant="ui-tiny" ink="alert" style={styles.day}>
        {day}
      </ZNKText>
      <ZNKText variant="ui-tiny" ink="primary">
        {holiday}
      </ZNKText>
    </View>
  );
});

interface CalendarV2HolidayBadgesProps extends Month {
  horizontal: boolean;
}

export const CalendarV2HolidayBadges = memo(function CalendarV2HolidayBadges({
  horizontal,
  year,
  month,
}: CalendarV2HolidayBadgesProps) {
  const holidays = useHolidayConfigWithYearMonth(year, month + 1);
  if (Object.keys(holidays).length === 0) return null;
  return (
    <BadgeStrip horizontal={horizontal} style={styles.strip} contentStyle={styles.badges}>
      {listHolidays(holidays).map(({ key, day, holiday }) => (
        <CalendarV2HolidayBadge key={key} day={day} holiday={holiday} />
      ))}
    </BadgeStrip>
  );
});

const { border, color, spacing } = R;

const styles = StyleSheet.create({
  strip: { backgroundColor: color.lightStain },
  badges: { paddingHorizontal: spacing.xs, paddingVertical: spacing.xxs, gap: spacing.xxs },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xs,
    backgroundColor: color.lightPrimary,
    borderWidth: border.width.thick,
    borderColor: color.lightNeutral,
    borderRadius: border.radius.default,
  },
  day: { marginRight: spacing.xxs },
});
