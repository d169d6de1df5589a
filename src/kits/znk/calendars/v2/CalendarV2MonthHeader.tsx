import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CalendarMonthProps } from '@/kits/common/calendar/MonthCalendar';
import { isInMonth } from '@/kits/common/calendar/monthDays';
import { useMonthTitles } from '@/kits/common/calendar/monthTexts';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { ZNKText } from '../../controls/ZNKText';
import { ZNKTouchableWrapper } from '../../controls/ZNKTouchableWrapper';
import { R } from '../../theme/R';
import { useColorConfig, useLocale } from './calendarV2Contexts';

const ARROW_SIZE = 16;

interface ArrowProps {
  /** The name of the month it leads to. */
  label: string;
  isDisabled: boolean;
  /** From pointing up. */
  turn: '0deg' | '90deg' | '180deg' | '270deg';
  onPress: () => void;
}

function Arrow({ label, isDisabled, turn, onPress }: ArrowProps) {
  const { tintColor } = useColorConfig();
  return (
    <ZNKTouchableWrapper
      accessibilityLabel={label}
      disabled={isDisabled}
      hitSlop={R.spacing.xs}
      onPress={onPress}
    >
      <View style={{ transform: [{ rotate: turn }] }}>
        <ChevronUpIcon
          width={ARROW_SIZE}
          height={ARROW_SIZE}
          accentColor={isDisabled ? R.color.uiLightSecondary : tintColor}
        />
      </View>
    </ZNKTouchableWrapper>
  );
}

interface CalendarV2MonthHeaderProps extends Omit<CalendarMonthProps, 'onLayout'> {
  hideArrows?: boolean;
}

export const CalendarV2MonthHeader = memo(function CalendarV2MonthHeader({
  year,
  month,
  horizontal,
  minDate,
  maxDate,
  onPrevMonthPress,
  onNextMonthPress,
  hideArrows = false,
}: CalendarV2MonthHeaderProps) {
  const { title, previousTitle, nextTitle } = useMonthTitles(year, month, useLocale());
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <ZNKText variant="title-2" accessibilityRole="header" style={styles.titleText}>
          {title}
        </ZNKText>
      </View>
      {!hideArrows && (
        <View style={styles.arrows}>
          <Arrow
            label={previousTitle}
            isDisabled={isInMonth(minDate, { year, month })}
            turn={horizontal ? '270deg' : '0deg'}
            onPress={onPrevMonthPress}
          />
          <Arrow
            label={nextTitle}
            isDisabled={isInMonth(maxDate, { year, month })}
            turn={horizontal ? '90deg' : '180deg'}
            onPress={onNextMonthPress}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: R.spacing.s,
    paddingVertical: R.spacing.xs,
  },
  title: { flex: 1, alignSelf: 'flex-start', marginRight: R.spacing.s },
  titleText: { color: R.color.uiDarkPrimary },
  arrows: { flexDirection: 'row', alignSelf: 'flex-end', gap: 16 },
});
