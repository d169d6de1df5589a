/*
 * Decides whether a booking card offers a refund and handles the press on it. A press goes through
 * handlePressMiddleware and useOpeningPress before it is reported and the page opened.
 */
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { openSelfServicePage } from './openSelfServicePage';
import type { BookingCard, SelfServiceType } from './useCard';

/** Where a customer can ask for a refund of the card's booking. */
export function useCardContent({
  bookingRefundableResult,
  bookingRefundProgressResult,
  errorBookingRefundProgressData,
  errorBookingRefundableItemData,
  handleTrackSelfServiceEntryPoint,
}: BookingCard) {
  const { handlePressMiddleware } = useMinimizedCallUtil({});
  const link = bookingRefundableResult?.refundSelfService;
  // A known refund under way rules out a new offer, and so does a failure of either request.
  const isOpenToRefund =
    !bookingRefundProgressResult &&
    !errorBookingRefundProgressData &&
    !errorBookingRefundableItemData;

  // The report is started first but not awaited, so it doesn't delay the page.
  const openSelfService = useOpeningPress((type: SelfServiceType, deeplink?: string) => {
    handleTrackSelfServiceEntryPoint(type);
    openSelfServicePage(deeplink);
  });

  // Holds one link or none; a result without a deeplink gives an empty list.
  return {
    selfServiceDeepLinks: link?.deeplink && isOpenToRefund ? [link] : [],
    handlePressSelfService: (type: SelfServiceType, deeplink?: string) =>
      handlePressMiddleware(() => openSelfService(type, deeplink)),
  };
}
