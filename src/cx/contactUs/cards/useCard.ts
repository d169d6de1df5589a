/*
 * Gathers what a carousel card shows and does from its slot. The booking's refund results are
 * looked up first, because they shape both the article query and the tracking context. Most
 * handlers report through trackCard, which builds that context anew at the press; the contact
 * card's chat button reports directly. The hooks also run for places without a booking, so what
 * reads bookingData has to cope with undefined.
 */
import { getWidthCard } from '@/cx/contactUs/cardSize';
import {
  useIsChatStarting,
  useSubmitConversationPreInteraction,
} from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import type {
  ChannelMaintenance,
  ContactUsTransaction,
  TextsByKey,
} from '@/cx/contactUs/data/contactUsData';
import {
  findResult,
  type RefundableItemsData,
  type RefundProgressData,
} from '@/cx/contactUs/data/refundData';
import { describeRefundProgress } from '@/cx/contactUs/data/refundMarkerStore';
import type { TrackBySectionName } from '@/cx/contactUs/landing/useContactUsTracking';
import {
  useIsSelfServiceLoading,
  useSelfServiceEntryPointProvider,
} from '@/cx/contactUs/SelfServiceEntryPointProvider';
import {
  EVENT_SOURCE,
  ROUTE_CONTACTUS_CHAT_ENTRY_POINT_PAGE,
  SECTION_NAME,
} from '@/cx/shared/cxConstants';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { CompatNavigation } from '@/shared/navigation/types';
import { useRelatedArticleData } from './useRelatedArticleData';

/** One place of the carousel: a booking, the popular topics, or the ways of contact without a booking. */
export interface BookingCardSlot extends Partial<ContactUsTransaction> {
  /** Its place, from 0. */
  index: number;
  faqList?: FaqArticle[];
  isShowCtaCard?: boolean;
  navigation: CompatNavigation;
  bookingCardCRText?: TextsByKey;
  bookingRefundableItemData?: RefundableItemsData;
  /**
   * Failure and loading are told apart from missing data, because missing data alone doesn't say
   * which of them it is. useCardContent withholds the refund offer when either error flag is set.
   */
  errorBookingRefundableItemData: boolean;
  fetchingBookingRefundableItemData: boolean;
  bookingRefundProgressData?: RefundProgressData;
  errorBookingRefundProgressData: boolean;
  fetchingBookingProgressData: boolean;
  /** How many bookings the customer has, whatever the filters show. */
  totalTransaction: number;
  /** How many of them are in the carousel. */
  totalFilteredTransaction: number;
  defaultFaqList?: FaqArticle[];
  isShowCallButton: boolean;
  maintenance: ChannelMaintenance;
  handlePressHelpCenter: (index?: number) => void;
  handlePressHelpCenterProduct: (deepLink?: string) => void;
  handlePressFaq: (article: FaqArticle) => void;
  handleOpenCallTray: (index: number) => void;
  handleOpenCallTrayFromCtaCard: (sectionName: string) => void;
  trackFunctionBySectionName: TrackBySectionName;
}

/**
 * Goes into the entry-point event as its type, to tell which offer was pressed.
 */
export type SelfServiceType = 'selfService' | 'refund';

/** What a text of a row may not take of the card: margins, insets and the row's icon. */
const TEXT_RESERVE = 80;

/** Everything that a card of the carousel shows and does. */
export function useCard(slot: BookingCardSlot) {
  const { index, bookingData, totalFilteredTransaction, trackFunctionBySectionName } = slot;
  const selfServiceProducts = useSelfServiceEntryPointProvider();
  const isSelfServiceLoading = useIsSelfServiceLoading();

  // Stays undefined on a place without a booking; otherwise it is this booking's entry from an
  // answer that is looked up by booking.
  const refundable =
    bookingData &&
    findResult(slot.bookingRefundableItemData?.bookingIdToRefundableResult, bookingData);
  const progress =
    bookingData &&
    findResult(slot.bookingRefundProgressData?.bookingIdToRefundProgressResult, bookingData);
  // An entry whose itemStatus isn't 'OK' counts as no result, so the views need to test just for
  // null. Tracking further down still reads the unfiltered entries.
  const bookingRefundableResult = refundable?.itemStatus === 'OK' ? refundable : null;
  const bookingRefundProgressResult = progress?.itemStatus === 'OK' ? progress : null;
  const refundMarker = bookingRefundProgressResult?.refundProgressMarker;

  // Takes an itinerary, an issued booking and a product type on the provider's list together; an
  // issued booking of an unlisted type gets false.
  const isShowSelfService =
    Boolean(bookingData?.itineraryId) &&
    bookingData?.issuanceStatus === 'ISSUED' &&
    selfServiceProducts.includes(bookingData.productType);

  // A refund's marker goes before the booking's own status: IN_PROGRESS asks for the articles of
  // REFUND_IN_PROGRESS. Without a usable progress entry the booking's status is used.
  const { data: faqList, isLoading: areArticlesLoading } = useRelatedArticleData({
    lang: UserProviderModule.getLanguage(),
    country: UserProviderModule.getCountry() ?? null,
    productType: bookingData?.productType,
    transactionStatus: refundMarker ? `REFUND_${refundMarker}` : bookingData?.transactionStatus,
    defaultFaqList: slot.defaultFaqList,
  });

  // Asynchronous because the refund part is awaited from the marker store. JSON.stringify later
  // drops fields that are undefined, while those that fall back to null stay in the event.
  const getTrackingContext = async () => ({
    bookingId: bookingData?.bookingId,
    productType: bookingData?.productType,
    transactionStatus: bookingData?.transactionStatus,
    additionalProductInfo: bookingData?.additionalProductInfo,
    issuanceStatus: bookingData?.issuanceStatus,
    bookingRefundableStatus: refundable?.bookingRefundableStatus ?? null,
    usageDate: bookingData?.firstUsageTime,
    cardPosition: index,
    isHaveSelfServiceEntryPoint: isShowSelfService,
    refundProgress: bookingData ? await describeRefundProgress(bookingData, progress) : null,
  });
  type TrackingContext = Awaited<ReturnType<typeof getTrackingContext>>;

  // By default the whole context is sent; describe can cut it down or add to it. The outcome of a
  // chat is the one report here that passes withCustomer as false.
  async function trackCard(
    eventSource: string,
    describe: (context: TrackingContext) => object = (context) => context,
    withCustomer = true,
  ) {
    // A failure while the context is built or the event is sent ends here, so the promise still
    // resolves and a lost event can't break the press that caused it.
    try {
      const actionLabel = JSON.stringify(describe(await getTrackingContext()));
      trackFunctionBySectionName(SECTION_NAME.HOME, { eventSource, actionLabel }, withCustomer);
    } catch (error) {
      if (__DEV__) console.warn('An event of a booking card was not sent', error);
    }
  }

  // The order of the spreads decides which value wins: the outcome comes last and replaces equal
  // keys of the context. The itinerary is added by hand because the context doesn't carry it.
  const submission = useSubmitConversationPreInteraction({
    trackingFn: (outcome) =>
      trackCard(
        EVENT_SOURCE.CLICK_SEND_MESSAGE,
        (context) => ({
          isFormless: 'TRUE',
          itineraryId: bookingData?.itineraryId,
          ...context,
          ...outcome,
        }),
        false,
      ),
  });
  // Tells of a chat being started from whichever card, so that the others can block their buttons;
  // submission.isLoading is about this card's own.
  const isSomeSubmissionMutating = useIsChatStarting();

  const cardWidth = getWidthCard();
  // The slot is spread first, so the articles fetched here replace the faqList it brought. A card
  // 320 wide leaves 240 for text. With 3 bookings in the row, places 0 to 2 are theirs and index 3
  // is the popular card. On a place without a booking, isOfferLoading depends on the
  // refund-progress query alone.
  return {
    ...slot,
    cardWidth,
    maxWidthText: cardWidth - TEXT_RESERVE,
    isPopularHeader: index === totalFilteredTransaction,
    faqList,
    /** Whether it is still open what the card offers. */
    isOfferLoading:
      slot.fetchingBookingProgressData ||
      (bookingData !== undefined &&
        (slot.fetchingBookingRefundableItemData || areArticlesLoading || isSelfServiceLoading)),
    bookingRefundableResult,
    bookingRefundProgressResult,
    isShowSelfService,
    isLoadingSubmitConversation: submission.isLoading,
    isSomeSubmissionMutating,

    // The report goes out before the page changes, and without a booking context, as the contact
    // card belongs to no booking.
    handlePressChatNowButton(sectionName: string) {
      trackFunctionBySectionName(sectionName, { eventSource: EVENT_SOURCE.CLICK_SEE_MORE_CHAT });
      slot.navigation.navigate(ROUTE_CONTACTUS_CHAT_ENTRY_POINT_PAGE);
    },
    // Without a booking the three fields are undefined, and startChat is called all the same.
    handlePressChat() {
      const { bookingId, bookingTitle, productLabel } = bookingData ?? {};
      submission.startChat({ bookingId, bookingTitle, productLabel });
    },
    // This handler and the next two just report; opening the page or the call tray is up to
    // whoever handles the press.
    handleTrackRefundMarker: () => trackCard(EVENT_SOURCE.CLICK_REFUND_MARKER),
    handleTrackOpenCallTray: () => trackCard(EVENT_SOURCE.CLICK_CALL_US),
    // Names its fields one by one, which leaves refundProgress and additionalProductInfo out of
    // this event.
    handleTrackSelfServiceEntryPoint: (type: SelfServiceType) =>
      trackCard(EVENT_SOURCE.CLICK_ENTRY_POINT, (context) => ({
        type,
        bookingId: context.bookingId,
        productType: context.productType,
        transactionStatus: context.transactionStatus,
        bookingRefundableStatus: context.bookingRefundableStatus,
        cardPosition: context.cardPosition,
        isHaveSelfServiceEntryPoint: context.isHaveSelfServiceEntryPoint,
        issuanceStatus: context.issuanceStatus,
        usageDate: context.usageDate,
      })),
  };
}

/**
 * Derived from the hook's result, so a field added there reaches the card views without a second
 * declaration.
 */
export type BookingCard = ReturnType<typeof useCard>;
