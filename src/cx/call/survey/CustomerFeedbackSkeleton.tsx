import { StyleSheet, View } from 'react-native';
import { KZPrimitives, KZSkeletonLoader } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

const { KZSize } = KZPrimitives;
const { xl, xl2, xl3, lg, md } = KZSize;

/** The title, the options and the next question, from the top. */
const barHeights = [xl3, xl2, xl2, xl2, xl2, xl2, xl];

export function CustomerFeedbackSkeleton() {
  const width = ZNKUtil.getScreenWidth() - 2 * lg;
  const bars = barHeights.map((height, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a bar is nothing but its place
    <KZSkeletonLoader key={index} width={width} height={height} />
  ));
  const choices = ['first', 'second', 'third'].map((name) => (
    <KZSkeletonLoader key={name} width={width / 3 - (4 / 3) * md} height={xl2} />
  ));
  return (
    <View testID="frame-customer-feedback-skeleton" style={styles.column}>
      {bars}
      <View style={styles.row}>{choices}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: lg, gap: md },
  row: { flexDirection: 'row', padding: md, gap: md },
});
