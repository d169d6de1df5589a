/*
 * Draws a column of shimmering bars whose total height is fixed in advance.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { DrawnLater } from '@/platform/DrawnLater';

/**
 * The names serve only as keys; their number sets the height of the column.
 */
const bars = ['first', 'second', 'third', 'fourth', 'fifth'];
const HEIGHT = 30;
const GAP = 8;

/** Stands where it is still open what a card offers. */
export const BookingCardArticleLoading = ({ width }: { width: number }) => (
  <View style={styles.column}>
    <DrawnLater>
      {bars.map((bar) => (
        <ShimmerBox key={bar} width={width} height={HEIGHT} />
      ))}
    </DrawnLater>
  </View>
);

/**
 * 5 * (30 + 8) - 8 = 182: the last bar has no gap after it. Being explicit, the height doesn't
 * depend on the bars being drawn yet.
 */
const styles = StyleSheet.create({
  column: { gap: GAP, height: bars.length * (HEIGHT + GAP) - GAP, marginTop: 12 },
});
