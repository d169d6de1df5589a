import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RangeBand } from '@/kits/common/calendar/RangeBand';
import type { PlaceState } from '@/kits/common/calendar/useMonthWeeks';
import { isAndroid } from '@/platform/operatingSystem';
import { ZNKLoadingIndicator } from '../../controls/ZNKLoadingIndicator';
import { type TextInk, ZNKText } from '../../controls/ZNKText';
import { ZNKTouchableWrapper } from '../../controls/ZNKTouchableWrapper';
import { R } from '../../theme/R';
import type { CalendarColorConfig } from './calendarV2Contexts';

const DATE_HEIGHT = 24;

interface CalendarV2DateCellProps extends Partial<PlaceState>, CalendarColorConfig {
  date: Date;
  onPress: (date: Date) => void;
  topItem?: ReactNode;
  topInk?: TextInk;
  bottomItem?: ReactNode;
  bottomInk?: TextInk;
  bottomLoading?: boolean;
  cellSize: number;
}

interface DayItemProps {
  item: ReactNode;
  ink: TextInk;
}

const DayItem = ({ item, ink }: DayItemProps) =>
  typeof item === 'string' ? (
    <ZNKText variant="caption-micro" ink={ink} style={styles.centred} numberOfLines={1}>
      {item}
    </ZNKText>
  ) : (
    item
  );

export const CalendarV2DateCell = memo(function CalendarV2DateCell({
  date,
  name,
  onPress,
  isSelected = false,
  isToday = false,
  isHoliday = false,
  isDisabled = false,
  isStartDate = false,
  isEndDate = false,
  isInRange = false,
  topItem,
  topInk = 'secondary',
  bottomItem,
  bottomInk = 'secondary',
  bottomLoading = false,
  cellSize,
  tintColor,
  selectedDateBackgroundColor,
  selectedDateBorderColor,
  selectedMidBackgroundColor,
}: CalendarV2DateCellProps) {
  const isRing = isSelected || isStartDate || isEndDate;
  return (
    <ZNKTouchableWrapper
      // The ripple shows a press; a day never fades.
      isFeedbackEnabled={!isDisabled && isAndroid()}
      disabled={isDisabled}
      onPress={() => onPress(date)}
      accessibilityState={{ selected: isRing }}
    >
      <View style={[styles.cell, { width: cellSize, height: cellSize }]}>
        <RangeBand
          isStartDate={isStartDate}
          isEndDate={isEndDate}
          isInRange={isInRange}
          color={selectedMidBackgroundColor}
        />
        <View
          style={[
            styles.date,
            isRing && [
              styles.ring,
              {
                backgroundColor: selectedDateBackgroundColor,
                borderColor: selectedDateBorderColor,
              },
            ],
          ]}
        >
          <Text
            accessibilityLabel={name}
            style={[
              styles.number,
              isHoliday && styles.holiday,
              isDisabled && styles.disabled,
              isInRange && styles.inRange,
            ]}
          >
            {date.getDate()}
          </Text>
          {isToday && !isRing && <View style={[styles.today, { backgroundColor: tintColor }]} />}
        </View>
        {topItem != null && (
          <View style={[styles.item, styles.top]}>
            <DayItem item={topItem} ink={topInk} />
          </View>
        )}
        {(bottomLoading || bottomItem != null) && (
          <View style={[styles.item, styles.bottom]}>
            {bottomLoading ? (
              <ZNKLoadingIndicator color={R.color.lightSecondary} />
            ) : (
              <DayItem item={bottomItem} ink={bottomInk} />
            )}
          </View>
        )}
      </View>
    </ZNKTouchableWrapper>
  );
});

interface EmptyDateCellProps {
  isInRange: boolean;
  cellSize: number;
  selectedMidBackgroundColor: string;
}

export const EmptyDateCell = memo(function EmptyDateCell({
  isInRange,
  cellSize,
  selectedMidBackgroundColor,
}: EmptyDateCellProps) {
  return (
    <View style={{ width: cellSize, height: cellSize }}>
      <RangeBand isInRange={isInRange} color={selectedMidBackgroundColor} />
    </View>
  );
});

export default CalendarV2DateCell;

const { color, border, typography } = R;

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center' },
  date: { width: 32, height: DATE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: border.width.bold, borderRadius: border.radius.rounded },
  number: { ...typography.uiSmall, color: color.textPrimary, textAlign: 'center' },
  holiday: { color: color.textAlert },
  disabled: { color: color.textMuted },
  inRange: { color: color.textWhite },
  today: {
    position: 'absolute',
    bottom: 0,
    left: '25%',
    width: '50%',
    height: 2,
    borderRadius: border.radius.default,
  },
  item: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
  centred: { textAlign: 'center' },
});
