/*
 * Draws up to two ratings below each other: an icon with a number, and a logo with a row of
 * bubbles. Either may be missing, and without both an empty view remains. For each bubble
 * getFilling compares its place with the value.
 */
import { StyleSheet, View } from 'react-native';
import { QuorvantaRatingIcon } from '@/kits/common/pictures/QuorvantaRatingIcon';
import { RatingBubble } from '@/kits/common/pictures/RatingBubble';
import { ReviewSiteLogo } from '@/kits/common/pictures/ReviewSiteLogo';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface RatingSummaryRowProps {
  /** By travellers of the application; nothing and 0 are no rating. */
  qvntRating?: number | string;
  /** By a review site. */
  tripAdvisorRating?: { style: string; value: number };
}

const BUBBLES = [1, 2, 3, 4, 5];

/** The site rounds halves down: 3.7 is 3, and 3.2 is 3 and a half. */
const getFilling = (bubble: number, value: number) => {
  if (bubble <= value) return 'full';
  // At 3.2 the fourth bubble misses 0.8 and is half, the fifth misses 1.8 and is empty. At 3.7 the
  // fourth misses just 0.3 and stays empty. At 4.5 the fifth misses exactly 0.5, which still makes
  // a half.
  const missing = bubble - value;
  return missing >= 0.5 && missing < 1 ? 'half' : 'empty';
};

/**
 * A rating of 0 has to become null: with && the number itself would land in the View, where React
 * Native takes no bare text.
 */
export const RatingSummaryRow = ({ qvntRating, tripAdvisorRating }: RatingSummaryRowProps) => (
  <View style={styles.rows}>
    {qvntRating ? (
      <View style={styles.row}>
        <QuorvantaRatingIcon width={16} height={14} />
        <ZNKText style={styles.rating}>{qvntRating}</ZNKText>
      </View>
    ) : null}
    {tripAdvisorRating?.style === 'TRIP_ADVISOR' && (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${tripAdvisorRating.value}/${BUBBLES.length}`}
        style={styles.row}
      >
        <ReviewSiteLogo width={22} height={14} />
        {BUBBLES.map((bubble) => (
          <RatingBubble key={bubble} filling={getFilling(bubble, tripAdvisorRating.value)} />
        ))}
      </View>
    )}
  </View>
);

const { spacing, typography } = appResources;
const styles = StyleSheet.create({
  rows: { gap: spacing.xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  rating: { ...typography.title3, lineHeight: 20 },
});
