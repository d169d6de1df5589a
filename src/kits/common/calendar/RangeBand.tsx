import { type ColorValue, StyleSheet, View } from 'react-native';
import type { PlaceState } from './useMonthWeeks';

const HEIGHT = 24;

interface RangeBandProps
  extends Partial<Pick<PlaceState, 'isStartDate' | 'isEndDate' | 'isInRange'>> {
  color?: ColorValue;
}

/** What joins the days of a range: through the whole place, or from an end of the range inwards. */
export function RangeBand({ isStartDate, isEndDate, isInRange, color }: RangeBandProps) {
  const isEnd = isStartDate !== isEndDate;
  if (!isInRange && !isEnd) return null;
  return (
    <View
      pointerEvents="none"
      style={[
        styles.band,
        !isInRange && (isStartDate ? styles.rightHalf : styles.leftHalf),
        { backgroundColor: color },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: '50%',
    // Places may begin between two points of the screen, where a gap to the band before would show.
    left: -StyleSheet.hairlineWidth,
    right: 0,
    height: HEIGHT,
    marginTop: -HEIGHT / 2,
  },
  rightHalf: { left: '50%' },
  leftHalf: { right: '50%' },
});
