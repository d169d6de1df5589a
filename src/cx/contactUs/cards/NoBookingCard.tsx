/*
 * Fills a ChannelCtaCard with the wording, picture and section name of one of two cases. The
 * section name goes along with both buttons' handlers, so that their reports tell the cases apart.
 */
import { ChannelCtaCard } from '@/cx/contactUs/ChannelCtaCard';
import { SECTION_NAME } from '@/cx/shared/cxConstants';
import { AgentPicture } from '@/kits/common/pictures/AgentPicture';
import { FindBookingPicture } from '@/kits/common/pictures/FindBookingPicture';
import { getText } from '@/localisation/i18nFacade';
import type { BookingCard } from './useCard';

/**
 * textKey is a stem: the card adds '_title' and '_subtitle' to it, so an entry needs both texts.
 */
const cards = {
  noBooking: {
    textKey: 'cx_contactus_cta_card_no_booking_list',
    sectionName: SECTION_NAME.NEED_INFORMATION_CARD,
    Picture: AgentPicture,
  },
  bookingNotFound: {
    textKey: 'cx_contactus_cta_card_cant_find_booking',
    sectionName: SECTION_NAME.FIND_BOOKING_CARD,
    Picture: FindBookingPicture,
  },
} as const;

/** Helps a customer who has no booking, or doesn't find it among the others. */
export function NoBookingCard({
  cardWidth,
  totalTransaction,
  maintenance,
  isShowCallButton,
  isSomeSubmissionMutating,
  handlePressChatNowButton,
  handleOpenCallTrayFromCtaCard,
}: BookingCard) {
  // Counts the customer's bookings whatever the filters show: with 3 bookings and none left in the
  // row, the card still speaks of a booking that can't be found.
  const { textKey, sectionName, Picture } =
    cards[totalTransaction > 0 ? 'bookingNotFound' : 'noBooking'];
  return (
    <ChannelCtaCard
      title={getText(`${textKey}_title`)}
      subtitle={getText(`${textKey}_subtitle`)}
      width={cardWidth}
      imageSvg={<Picture width={120} height={120} />}
      isTopButtonDisabled={!maintenance.enableChatAction || isSomeSubmissionMutating}
      onPressTopButton={() => handlePressChatNowButton(sectionName)}
      isBottomButtonShown={isShowCallButton}
      isBottomButtonDisabled={!maintenance.enableCallAction || isSomeSubmissionMutating}
      onPressBottomButton={() => handleOpenCallTrayFromCtaCard(sectionName)}
    />
  );
}
