/*
 * Draws a previous and a next button in a row across the top of the calendar. It keeps no state:
 * the month in view and the two ends come in as props, and presses go out through `previous` and
 * `next`. The texts for screen readers are made from the month in view and the locale.
 */
import { StyleSheet, View } from 'react-native';
import type { MonthListHandle } from '@/kits/common/calendar/MonthList';
import type { Month } from '@/kits/common/calendar/monthDays';
import { useMonthTitles } from '@/kits/common/calendar/monthTexts';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { KZButtonIcon } from '../components/KZButtonIcon';
import { KZPrimitives } from '../theme/KZPrimitives';

interface FloatingArrowsProps extends Pick<MonthListHandle, 'previous' | 'next'> {
  /** The first month in view. */
  current: Month;
  locale: string;
  /**
   * At an end the button is disabled and not removed: alone in the row, the next arrow would move
   * to the left side.
   */
  isAtFirst: boolean;
  isAtLast: boolean;
}

/** One pair of arrows over two months, in place of a pair in each. */
export function FloatingArrows({
  current,
  locale,
  isAtFirst,
  isAtLast,
  previous,
  next,
}: FloatingArrowsProps) {
  const { previousTitle, nextTitle } = useMonthTitles(current.year, current.month, locale);
  // The row spans the whole width above the months. With "box-none" it takes no touches itself, so
  // those between the buttons reach what lies beneath.
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <KZButtonIcon
        size="INSET"
        Icon={ChevronLeftIcon}
        accessibilityLabel={previousTitle}
        disabled={isAtFirst}
        onPress={previous}
      />
      <KZButtonIcon
        size="INSET"
        Icon={ChevronRightIcon}
        accessibilityLabel={nextTitle}
        disabled={isAtLast}
        onPress={next}
      />
    </View>
  );
}

/**
 * The earlier edition takes these sizes over unchanged, so the styles can be made once, outside of
 * the component.
 */
const { KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: KZSize.md,
    paddingVertical: KZSize.sm,
  },
});
