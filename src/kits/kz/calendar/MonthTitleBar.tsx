/*
 * Draws the title of a month with arrows to the months before and after it. The direction in which
 * the months scroll decides both the pictures on the arrows and their places. The titles of the
 * neighbouring months become the accessibility labels of the arrows, which otherwise show no text.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CalendarMonthProps } from '@/kits/common/calendar/MonthCalendar';
import { isInMonth } from '@/kits/common/calendar/monthDays';
import { useMonthTitles } from '@/kits/common/calendar/monthTexts';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { KZButtonIcon } from '../components/KZButtonIcon';
import { KZText } from '../components/KZText';
import { createThemedStyles } from '../theme/createThemedStyles';
import { useLocale } from './calendarContexts';

interface MonthTitleBarProps extends Omit<CalendarMonthProps, 'onLayout'> {
  /**
   * Takes away the spacer together with both arrows, which leaves the title the whole inner width.
   */
  hideArrows: boolean;
}

export const MonthTitleBar = memo(function MonthTitleBar({
  year,
  month,
  horizontal,
  minDate,
  maxDate,
  onPrevMonthPress,
  onNextMonthPress,
  hideArrows,
}: MonthTitleBarProps) {
  const { title, previousTitle, nextTitle } = useMonthTitles(year, month, useLocale());
  const styles = useStyles();
  // The arrow is disabled in the month that holds `minDate`, so one cannot step to a month before
  // it. With hidden arrows the value is false, which React draws as nothing.
  const previous = !hideArrows && (
    <KZButtonIcon
      size="INSET"
      Icon={horizontal ? ChevronLeftIcon : ChevronUpIcon}
      accessibilityLabel={previousTitle}
      disabled={isInMonth(minDate, { year, month })}
      onPress={onPrevMonthPress}
    />
  );
  // The counterpart of `previous`, bounded by `maxDate` instead. It stands last in the bar in both
  // directions.
  const next = !hideArrows && (
    <KZButtonIcon
      size="INSET"
      Icon={horizontal ? ChevronRightIcon : ChevronDownIcon}
      accessibilityLabel={nextTitle}
      disabled={isInMonth(maxDate, { year, month })}
      onPress={onNextMonthPress}
    />
  );
  // Horizontal months have a centred title between the two arrows. Vertical ones have the title
  // first and then both arrows at the end, up before down, so `previous` appears at two places of
  // which only one applies. The spacer keeps 16 free before the last arrow.
  return (
    <View style={styles.bar}>
      {horizontal && previous}
      <KZText
        variant="titleNormal"
        accessibilityRole="header"
        style={[styles.title, horizontal && styles.centred]}
      >
        {title}
      </KZText>
      {!horizontal && previous}
      {!hideArrows && <View style={styles.spacer} />}
      {next}
    </View>
  );
});

const useStyles = createThemedStyles((tokens, { KZSize }) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: KZSize.md,
      paddingVertical: KZSize.sm,
      backgroundColor: tokens.KZUiCalendarBgcolorPrimary,
    },
    title: { flex: 1, color: tokens.KZUiCalendarInkDatePrimary },
    centred: { textAlign: 'center' },
    spacer: { width: 16 },
  }),
);
