import { StyleSheet, View } from 'react-native';
import { useKZTheme } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { BookingCardArticleList } from './BookingCardArticleList';
import { BookingCardArticleLoading } from './BookingCardArticleLoading';
import { BookingCardArticleRow } from './BookingCardArticleRow';
import type { BookingCard } from './useCard';
import { useCardContent } from './useCardContent';

/** How many rows a booking's card has above the one to the help center. */
const MAX_ROWS = 3;

/** What a customer can read or do before asking somebody. */
export function BookingCardArticleBox(card: BookingCard) {
  const { KZComponents } = useKZTheme();
  const { selfServiceDeepLinks, handlePressSelfService } = useCardContent(card);
  const { faqList, isOfferLoading, isPopularHeader, isSomeSubmissionMutating, maxWidthText } = card;
  return (
    <View
      // What is loading and what has come are two boxes, each in its own place.
      key={String(isOfferLoading)}
      style={[
        styles.box,
        isOfferLoading && !isPopularHeader && styles.loadingBox,
        { borderColor: KZComponents.KZStyleLineBordercolorSubtle },
      ]}
    >
      {isOfferLoading ? (
        <BookingCardArticleLoading width={card.cardWidth} />
      ) : (
        <>
          {selfServiceDeepLinks.map(({ titleKey = '', deeplink }) => (
            <BookingCardArticleRow
              key={titleKey}
              index={0}
              title={titleKey}
              isTitleKey
              maxWidthText={maxWidthText}
              disabled={isSomeSubmissionMutating}
              onPress={() => handlePressSelfService('refund', deeplink)}
            />
          ))}
          <BookingCardArticleList
            faqList={
              isPopularHeader ? faqList : faqList.slice(0, MAX_ROWS - selfServiceDeepLinks.length)
            }
            isPopularHeader={isPopularHeader}
            maxWidthText={maxWidthText}
            disabled={isSomeSubmissionMutating}
            handlePressFaq={card.handlePressFaq}
            handlePressHelpCenter={() => card.handlePressHelpCenter(card.index)}
          />
        </>
      )}
    </View>
  );
}

const { border, spacing } = appResources;
const styles = StyleSheet.create({
  box: {
    marginHorizontal: spacing.m,
    borderWidth: border.width.thick,
    borderRadius: 12,
    overflow: 'hidden',
  },
  // The rows, and above them the way to self-service and their title.
  loadingBox: { flexGrow: 1, minHeight: 276 },
});
