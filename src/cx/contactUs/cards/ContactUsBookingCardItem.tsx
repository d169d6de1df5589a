import { StyleSheet, View } from 'react-native';
import { cardStart } from '@/kits/common/scroll/restAtCards';
import { KZPrimitives } from '@/kits/kz';
import { R } from '@/kits/znk';
import { BookingCardContent } from './BookingCardContent';
import { NoBookingCard } from './NoBookingCard';
import { PopularTopicsCard } from './PopularTopicsCard';
import { type BookingCardSlot, useCard } from './useCard';

/** One card of the contact-us carousel. */
export function ContactUsBookingCardItem(slot: BookingCardSlot) {
  const card = useCard(slot);
  const { index, totalFilteredTransaction, isShowCtaCard, isPopularHeader } = card;
  const Card = isPopularHeader ? PopularTopicsCard : BookingCardContent;
  return (
    <View
      testID={`card-booking-${index}`}
      style={[
        styles.slot,
        cardStart,
        { width: card.cardWidth },
        index === 0 && styles.first,
        index === totalFilteredTransaction + 1 && styles.last,
      ]}
    >
      {isShowCtaCard ? <NoBookingCard {...card} /> : <Card {...card} />}
    </View>
  );
}

const { color, spacing } = R;
const styles = StyleSheet.create({
  slot: {
    minHeight: 430,
    marginLeft: spacing.xxs,
    borderRadius: KZPrimitives.KZRadius.lg,
    backgroundColor: color.lightPrimary,
    overflow: 'hidden',
  },
  first: { marginLeft: spacing.m },
  last: { marginRight: spacing.s },
});
