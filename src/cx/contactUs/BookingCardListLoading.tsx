import { ScrollView, StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { KZPrimitives } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { CARD_HEIGHT, getWidthCard } from './cardSize';

/** Stands where the booking cards are still loading, and takes as much room as they and their filters will. */
export function BookingCardListLoading() {
  const card = {
    width: getWidthCard(),
    height: CARD_HEIGHT + FILTER_BAR_HEIGHT - appResources.spacing.s,
    borderRadius: KZPrimitives.KZRadius.lg,
  };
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

const FILTER_BAR_HEIGHT = 44;

/** Over the room that the first box keeps at its right, and onto the box itself. */
const OVERLAP = appResources.spacing.xs + 2;

const styles = StyleSheet.create({
  row: { marginBottom: appResources.spacing.s },
  firstCard: { marginLeft: appResources.spacing.m },
  nextCard: { marginLeft: -OVERLAP },
});
