/*
 * Draws two grey cards in a row, built from the same frame, height, gap and inset constants as the
 * trip cards, so the page need not jump when real ones replace them.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { appResources } from '@/kits/znk/theme/appResources';
import { FOOTER_HEIGHT, tripFrame } from './TripFrame';
import { cardWidth, LIST_INSET, SPACE_BETWEEN_CARD, TRIP_HEIGHT } from './tripCardSize';

/** Stands where the trips are still loading. */
export const UpcomingTripShimmer = () => (
  <View style={styles.row}>
    <UpcomingTripShimmerCard />
    <UpcomingTripShimmerCard />
  </View>
);

/**
 * Sized as one of several cards: on a screen 400 wide, cardWidth(2) gives 307.5, so the second
 * runs past the edge and the row cuts it off.
 */
const UpcomingTripShimmerCard = () => (
  <View style={[tripFrame, styles.card, { width: cardWidth(2) }]}>
    <View style={styles.content}>
      <ShimmerBox width={35} height={41} borderRadius={radius} />
      <View style={styles.texts}>
        <ShimmerBox width="100%" height={14} borderRadius={radius} />
        <ShimmerBox width="100%" height={14} borderRadius={radius} />
      </View>
    </View>
    <ShimmerBox width="100%" height={FOOTER_HEIGHT} borderRadius={0} />
  </View>
);

const { border, spacing } = appResources;
/**
 * Read by the cards when they render, by which time the module has been evaluated.
 */
const radius = border.radius.default;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden', paddingHorizontal: LIST_INSET },
  card: { height: TRIP_HEIGHT, marginHorizontal: SPACE_BETWEEN_CARD / 2 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.s },
  texts: { flex: 1, gap: spacing.s },
});
