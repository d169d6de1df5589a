import { sample } from '@host/sample';
import type {
  SubmitConversationPreInteractionRequest,
  SubmitConversationPreInteractionResponse,
} from '@/cx/contactUs/chatEntry/chatEntryActions';

interface SubmitConversation {
  data: SubmitConversationPreInteractionRequest;
  answer: SubmitConversationPreInteractionResponse;
}

/** How the ids of all bookings begin; a typed one may belong to an older booking. */
const BOOKING = /^118\d{6,7}$/;

export default sample<SubmitConversation>(({ data: { bookingId, copsProductId } }) => {
  if (bookingId === null) return { channelId: `support-product-${copsProductId}` };
  return BOOKING.test(String(bookingId))
    ? { channelId: `support-${bookingId}` }
    : { failReason: 'INVALID_OR_UNVERIFIED_BOOKING_ID' };
});
