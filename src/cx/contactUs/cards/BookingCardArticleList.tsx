/*
 * Shows articles as pressable rows and, unless the card has its own way to the help center, ends
 * with a row that leads there. The rows only report presses; the handlers passed in decide what
 * happens.
 */
import { StyleSheet, View } from 'react-native';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import { sorvaneColors } from '@/cx/shared/sorvaneColors';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { KZPrimitives, KZText } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { BookingCardArticleRow } from './BookingCardArticleRow';

interface BookingCardArticleListProps {
  /**
   * Slugs serve as React keys, so each may occur only once in the list. An empty list leaves just
   * the help center row, if that is shown.
   */
  faqList: FaqArticle[];
  handlePressFaq: (article: FaqArticle) => void;
  handlePressHelpCenter: () => void;
  maxWidthText: number;
  /**
   * Blocks the articles and the help center row alike.
   */
  disabled: boolean;
  /** Whether the card has a way to the help center of its own. */
  isPopularHeader: boolean;
}

/**
 * The index gives each row its own test id, while the handler receives the whole article.
 */
export const BookingCardArticleList = ({
  faqList,
  handlePressFaq,
  handlePressHelpCenter,
  maxWidthText,
  disabled,
  isPopularHeader,
}: BookingCardArticleListProps) => (
  <View testID="card-booking-articles" style={isPopularHeader && styles.untilFrame}>
    {faqList.map((article, index) => (
      <BookingCardArticleRow
        key={article.slug}
        index={index}
        title={article.title}
        maxWidthText={maxWidthText}
        disabled={disabled}
        onPress={() => handlePressFaq(article)}
      />
    ))}
    {!isPopularHeader && (
      <ZNKTouchableWrapper
        disabled={disabled}
        onPress={handlePressHelpCenter}
        testID="button-help-center"
      >
        <View style={styles.row}>
          <KZText style={[styles.text, { maxWidth: maxWidthText }]}>
            {getText('cx_contactus_article_helpcenter')}
          </KZText>
          <ChevronRightIcon width={16} height={16} accentColor={sorvanePrimaryColor} />
        </View>
      </ZNKTouchableWrapper>
    )}
  </View>
);

/**
 * These constants stand below the component but are read only when it renders, by which time the
 * module has been evaluated. Reading them while the module loads, above this line, would throw.
 */
const { sorvanePrimaryColor } = sorvaneColors;
const { KZBorder, KZSize, KZTypography } = KZPrimitives;
const styles = StyleSheet.create({
  // The frame around the list hides the last article's line, so that there aren't two.
  untilFrame: { marginBottom: -KZBorder.width.thin },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: KZSize.md,
  },
  text: { ...KZTypography.weightBold, color: sorvanePrimaryColor },
});
