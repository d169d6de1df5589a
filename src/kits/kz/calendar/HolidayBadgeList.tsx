/*
 * Draws the holidays of one month as a strip of badges, with the day in the holiday ink and the
 * name beside it. The list reads the month's holidays from the context, has `listHolidays` turn
 * them into entries and draws a badge for each.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BadgeStrip } from '@/kits/common/calendar/BadgeStrip';
import { listHolidays } from '@/kits/common/calendar/listHolidays';
import type { Month } from '@/kits/common/calendar/monthDays';
import { KZText } from '../components/KZText';
import { createThemedStyles } from '../theme/createThemedStyles';
import { KZPrimitives } from '../theme/KZPrimitives';
import { useHolidayConfigWithYearMonth } from './calendarContexts';

interface HolidayBadgeProps {
  day: string;
  holiday: string;
}

export const HolidayBadge = memo(function HolidayBadge({ day, holiday }: HolidayBadgeProps) {
  return (
    <View style={badgeStyles.badge}>
      <KZText variant="uiSmallEm" ink="KZUiCalendarInkHoliday" style={badgeStyles.day}>
        {day}
      </KZText>
      <KZText variant="uiSmall" ink="KZStyleTextInkSecondary">
        {holiday}
      </KZText>
    </View>
  );
});

interface HolidayBadgeListProps extends Month {
  horizontal: boolean;
}

export const HolidayBadgeList = memo(function HolidayBadgeList({
  horizontal,
  year,
  month,
}: HolidayBadgeListProps) {
  // The props count months from 0 and the config from 1: January comes in as 0 and is looked up as
  // 1.
  const holidays = useHolidayConfigWithYearMonth(year, month + 1);
  const styles = useStyles();
  // Without this return a month without holidays would still show the padding of the strip. It
  // stands after both hooks, whose order must not change between renders.
  if (Object.keys(holidays).length === 0) return null;
  // A day can have several names, such as "Lunar New Year" and "Day off" on one date, so the day
  // alone would not do as a key.
  return (
    <BadgeStrip horizontal={horizontal} style={styles.strip} contentStyle={styles.badges}>
      {listHolidays(holidays).map(({ key, day, holiday }) => (
        <HolidayBadge key={key} day={day} holiday={holiday} />
      ))}
    </BadgeStrip>
  );
});

const badgeStyles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  day: { marginRight: KZPrimitives.KZSize.xs },
});

const useStyles = createThemedStyles((tokens, { KZSize }) =>
  StyleSheet.create({
    strip: { backgroundColor: tokens.KZUiCalendarBgcolorPrimary },
    badges: { paddingHorizontal: KZSize.lg, paddingVertical: KZSize.sm, gap: KZSize.md },
  }),
);
