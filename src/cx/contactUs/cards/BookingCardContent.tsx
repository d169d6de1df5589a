/*
 * Stacks the parts of a booking's card: header, self-service entry, title of the articles, article
 * box and footer. One card object is spread into header, box and footer, so they work from the
 * same state.
 */
import { StyleSheet, View } from 'react-native';
import { SelfServiceEntrypoint } from '@/cx/contactUs/SelfServiceEntrypoint';
import { KZText } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { BookingCardArticleBox } from './BookingCardArticleBox';
import { BookingCardFooter } from './BookingCardFooter';
import { BookingCardHeader } from './BookingCardHeader';
import type { BookingCard } from './useCard';

/** What a booking is, what the customer can do about it, and whom to ask. */
export function BookingCardContent(card: BookingCard) {
  // The fallback to an empty object leaves both ids undefined when there is no booking. The
  // self-service entry needs both, and also appears only along with the articles' title, once
  // loading is over and there is at least one article.
  const { bookingId, itineraryId } = card.bookingData ?? {};
  return (
    <View style={styles.card}>
      <BookingCardHeader {...card} />
      {card.faqList.length > 0 && !card.isOfferLoading && (
        <>
          {card.isShowSelfService && bookingId && itineraryId ? (
            <SelfServiceEntrypoint
              bookingId={bookingId}
              itineraryId={itineraryId}
              handleTrackSelfServiceEntryPoint={card.handleTrackSelfServiceEntryPoint}
            />
          ) : null}
          <KZText ink="KZStyleTextInkSecondary" style={styles.title}>
            {getText('cx_helpcenter_articles_related')}
          </KZText>
        </>
      )}
      <BookingCardArticleBox {...card} />
      <BookingCardFooter {...card} />
    </View>
  );
}

const { spacing } = appResources;
/**
 * The card grows to fill its container, which gives the footer's automatic top margin the free
 * space to push it to the bottom.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: spacing.s, paddingVertical: spacing.m },
  title: { marginHorizontal: spacing.m },
});
