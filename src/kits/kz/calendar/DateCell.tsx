/*
 * Draws the places of a month's grid: a day that can be pressed, and an empty place that only
 * carries on the band of a range. A day is layered from back to front, with the band first, then
 * the label for today, the number in its highlight and a small line at the bottom. Colours that
 * follow the theme come from `useStyles`, and colours given by the calendar are laid over them.
 */
import { memo, type ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RangeBand } from '@/kits/common/calendar/RangeBand';
import type { PlaceState } from '@/kits/common/calendar/useMonthWeeks';
import { PressArea } from '@/kits/common/press/PressArea';
import { KZDotLoader } from '../components/KZDotLoader';
import { KZText, type KZTextInk } from '../components/KZText';
import { createThemedStyles } from '../theme/createThemedStyles';
import { useKZTheme } from '../theme/useKZTheme';
import { type BottomItemType, useBottomItemIcon } from './bottomItems';

/** The colours of the selected day or days. */
export interface CalendarColorConfig {
  selectedDateBackgroundColor: string;
  selectedDateBorderColor: string;
  /**
   * Fills the band that runs through a range, not the box around a picked day.
   */
  selectedMidBackgroundColor: string;
}

interface BottomContentProps {
  item?: string | ReactElement;
  type?: BottomItemType;
  ink?: KZTextInk;
  isLoading: boolean;
}

/**
 * Shows one thing, chosen in this order: loader, marker, element, text. An item "90K" that is
 * loading shows only the loader, and an item "95K" with the type "dot" shows only the dot.
 */
function BottomContent({
  item,
  type,
  ink = 'KZStyleIconInkSecondary',
  isLoading,
}: BottomContentProps) {
  const { KZComponents } = useKZTheme();
  // Called before the first return, as hooks must run in the same order on every render.
  const marker = useBottomItemIcon(type);
  if (isLoading) return <KZDotLoader color={KZComponents.KZUiIndicatorLoaderRailsBgcolor} />;
  if (marker) return marker;
  // `typeof null` is "object" too, so a null item draws nothing instead of an empty text.
  if (typeof item === 'object') return item;
  return (
    <KZText variant="uiSmall" ink={ink} style={fixedStyles.text}>
      {item}
    </KZText>
  );
}

/**
 * `isToday` is left out: the cell shows a label when it gets one and does not ask which day it is.
 */
interface DateCellProps extends Partial<Omit<PlaceState, 'isToday'>>, Partial<CalendarColorConfig> {
  date: Date;
  onPress: (date: Date) => void;
  /** Above the number, when this day is today. */
  todayLabel?: string;
  bottomItem?: string | ReactElement;
  bottomItemType?: BottomItemType;
  bottomInk?: KZTextInk;
  bottomLoading?: boolean;
}

/**
 * The props are compared one by one by identity, so a caller must keep the same `date` object and
 * `onPress` function for a cell to be skipped.
 */
export const DateCell = memo(function DateCell({
  date,
  name,
  onPress,
  isSelected = false,
  isStartDate = false,
  isEndDate = false,
  isInRange = false,
  isHoliday = false,
  isDisabled = false,
  todayLabel,
  bottomItem,
  bottomItemType,
  bottomInk,
  bottomLoading = false,
  selectedDateBackgroundColor,
  selectedDateBorderColor,
  selectedMidBackgroundColor,
}: DateCellProps) {
  const styles = useStyles();
  // Both ends of a range get the same box as a single picked day and are announced as selected.
  // The days between them get the selected ink, but neither the box nor the announcement.
  const isHighlighted = isSelected || isStartDate || isEndDate;
  // In the style lists below a later entry wins. For the number this means that selected beats
  // holiday and disabled beats both, so a disabled holiday has the disabled ink.
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityState={{ selected: isHighlighted }}
      disabled={isDisabled}
      onPress={() => onPress(date)}
      style={[styles.frame, isStartDate && fixedStyles.start]}
    >
      <RangeBand
        isStartDate={isStartDate}
        isEndDate={isEndDate}
        isInRange={isInRange}
        color={selectedMidBackgroundColor ?? styles.band.backgroundColor}
      />
      {todayLabel ? (
        <View style={[fixedStyles.slot, styles.top]}>
          <KZText variant="uiSmall" ink="KZStyleTextInkSecondary" style={fixedStyles.text}>
            {todayLabel}
          </KZText>
        </View>
      ) : null}
      <View
        style={[
          fixedStyles.numberBox,
          isHighlighted && [
            styles.highlight,
            selectedDateBackgroundColor && { backgroundColor: selectedDateBackgroundColor },
            selectedDateBorderColor && { borderColor: selectedDateBorderColor },
          ],
        ]}
      >
        <Text
          accessibilityLabel={name}
          style={[
            styles.number,
            isHoliday && styles.holiday,
            (isInRange || isHighlighted) && styles.selected,
            isDisabled && styles.disabled,
          ]}
        >
          {date.getDate()}
        </Text>
      </View>
      {(bottomItem != null || bottomItemType != null || bottomLoading) && (
        <View style={[fixedStyles.slot, styles.bottom]}>
          <BottomContent
            item={bottomItem}
            type={bottomItemType}
            ink={bottomInk}
            isLoading={bottomLoading}
          />
        </View>
      )}
    </PressArea>
  );
});

export default DateCell;

interface EmptyDateCellProps {
  isInRange: boolean;
  /**
   * Passed on as it is, whereas a day without it falls back to the theme's selected background.
   */
  selectedMidBackgroundColor?: string;
}

/**
 * Holds a column open where the month has no day, so that the days of that week stay under their
 * weekdays. For a range from 30 January to 2 March 2025 the band runs on through the two empty
 * places after 31 January.
 */
export const EmptyDateCell = memo(function EmptyDateCell({
  isInRange,
  selectedMidBackgroundColor,
}: EmptyDateCellProps) {
  const styles = useStyles();
  return (
    <View style={[styles.frame, fixedStyles.empty]}>
      <RangeBand isInRange={isInRange} color={selectedMidBackgroundColor} />
    </View>
  );
});

/**
 * A slot is out of the flow, so the number stays in the middle of the cell with or without a label
 * above it or a price below.
 */
const fixedStyles = StyleSheet.create({
  /** Its outline reaches the next day, whose band must not cover it. */
  start: { zIndex: 1 },
  numberBox: { width: '100%', height: 32, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  slot: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  empty: { height: 70 },
});

/**
 * An edition may leave `figures` undefined, as the earlier one does, and the number then has no
 * font variant of its own.
 */
const useStyles = createThemedStyles((tokens, { KZBorder, KZSize, KZTypography }, { figures }) =>
  StyleSheet.create({
    frame: {
      flex: 1,
      alignSelf: 'stretch',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: tokens.KZUiCalendarDatecellHeight,
      paddingVertical: KZSize.xs,
      backgroundColor: tokens.KZUiCalendarBgcolorPrimary,
    },
    band: { backgroundColor: tokens.KZUiCalendarBgcolorSelected },
    highlight: {
      backgroundColor: tokens.KZUiCalendarBgcolorSelected,
      borderColor: tokens.KZUiCalendarBordercolorSelected,
      borderWidth: KZBorder.width.bold,
      borderRadius: KZBorder.radius.rounded,
    },
    /** Made once, as a month draws thirty of them: looking it up for each took a tenth of the opening. */
    number: {
      ...KZTypography.uiHuge,
      fontVariant: figures,
      color: tokens.KZUiCalendarInkDatePrimary,
      textAlign: 'center',
    },
    holiday: { color: tokens.KZUiCalendarInkHoliday },
    selected: { color: tokens.KZUiCalendarInkDateSelected },
    disabled: { color: tokens.KZUiCalendarInkDateDisabled },
    top: { top: KZSize.xs },
    bottom: { bottom: KZSize.xs },
  }),
);
