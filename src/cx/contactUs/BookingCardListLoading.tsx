import { ScrollView, StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { KZPrimitives } from '@/kits/kz';
import { R } from '@/kits/znk';
import { getWidthCard } from './getWidthCard';

/** Stands where the booking cards are still loading. */
export function BookingCardListLoading() {
  const card = { width: getWidthCard(), height: 400, borderRadius: KZPrimitives.KZRadius.lg };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row}>
      <View style={styles.firstCard}>
        <ShimmerBox {...card} />
      </View>
      <View style={styles.nextCard}>
        <ShimmerBox {...card} />
      </View>
    </ScrollView>
  );
}

/** Over the room that the first box keeps at its right, and onto the box itself. */
const OVERLAP = R.spacing.xs + 2;

const styles = StyleSheet.create({
  row: { marginBottom: R.spacing.s },
  firstCard: { marginLeft: R.spacing.m },
  nextCard: { marginLeft: -OVERLAP },
});
