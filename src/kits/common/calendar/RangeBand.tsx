import { type ColorValue, StyleSheet, View } from 'react-native';
import type { PlaceState } from './useMonthWeeks';

interface RangeBandProps
  extends Partial<Pick<PlaceState, 'isStartDate' | 'isEndDate' | 'isInRange'>> {
  color?: ColorValue;
  height?: number;
}

/** What joins the days of a range: through the whole place, or from an end of the range inwards. */
export function RangeBand({
  isStartDate = false,
  isEndDate = false,
  isInRange = false,
  color,
  height = 24,
}: RangeBandProps) {
  const isEnd = isStartDate !== isEndDate;
  if (!isInRange && !isEnd) return null;
  return (
    <View
      pointerEvents="none"
      style={[
        styles.band,
        !isInRange && (isStartDate ? styles.rightHalf : styles.leftHalf),
        { height, marginTop: -height / 2, backgroundColor: color },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: '50%',
    // Places may end between two points of the screen, where a gap to the next band would show.
    left: -StyleSheet.hairlineWidth,
    right: -StyleSheet.hairlineWidth,
  },
  rightHalf: { left: '50%' },
  leftHalf: { right: '50%' },
});
