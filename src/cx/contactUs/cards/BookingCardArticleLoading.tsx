import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/cx/contactUs/components/ShimmerBox';

const bars = ['first', 'second', 'third', 'fourth', 'fifth'];

/** Stands where it is still open what a card offers. */
export const BookingCardArticleLoading = ({ width }: { width: number }) => (
  <View style={styles.column}>
    {bars.map((bar) => (
      <ShimmerBox key={bar} width={width} height={30} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { gap: 8, marginTop: 12 } });
