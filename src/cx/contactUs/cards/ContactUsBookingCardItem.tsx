/*
 * Draws one place of the contact-us row as a slot of the card's width and picks what goes into it.
 * The slot is laid out from index and count alone, while useCard runs inside Card, so an empty
 * place starts none of its queries. Card hands the result of useCard to one of three views.
 */
import { StyleSheet, View } from 'react-native';
import { CARD_HEIGHT, getWidthCard } from '@/cx/contactUs/cardSize';
import { cardStart } from '@/kits/common/scroll/restAtCards';
import { KZPrimitives } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { BookingCardContent } from './BookingCardContent';
import { NoBookingCard } from './NoBookingCard';
import { PopularTopicsCard } from './PopularTopicsCard';
import { type BookingCardSlot, useCard } from './useCard';

interface ContactUsBookingCardItemProps extends BookingCardSlot {
  /** Keeps the card's place until its content is drawn. */
  isEmpty?: boolean;
}

/** One card of the contact-us carousel. */
export function ContactUsBookingCardItem({
  isEmpty = false,
  ...slot
}: ContactUsBookingCardItemProps) {
  // With 2 bookings in the row, places 0 and 1 are bookings, 2 the popular topics and 3, which is
  // 2 + 1, the last card with its right margin.
  const { index, totalFilteredTransaction } = slot;
  return (
    <View
      testID={`card-booking-${index}`}
      style={[
        styles.slot,
        cardStart,
        { width: getWidthCard() },
        index === 0 && styles.first,
        index === totalFilteredTransaction + 1 && styles.last,
      ]}
    >
      {!isEmpty && <Card {...slot} />}
    </View>
  );
}

function Card(slot: BookingCardSlot) {
  const card = useCard(slot);
  if (card.isShowCtaCard) return <NoBookingCard {...card} />;
  return card.isPopularHeader ? <PopularTopicsCard {...card} /> : <BookingCardContent {...card} />;
}

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  slot: {
    minHeight: CARD_HEIGHT,
    marginLeft: spacing.xxs,
    borderRadius: KZPrimitives.KZRadius.lg,
    backgroundColor: color.lightPrimary,
    overflow: 'hidden',
  },
  first: { marginLeft: spacing.m },
  last: { marginRight: spacing.s },
});
