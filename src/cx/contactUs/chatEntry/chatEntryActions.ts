import type { ContactUsData } from '@/cx/contactUs/data/contactUsData';
import {
  FETCH_METHOD,
  GET_CONTACT_US_DATA,
  SUBMIT_CONVERSATION_PRE_INTERACTION,
} from '@/cx/shared/cxConstants';
import { helpCenterService } from '@/cx/shared/helpCenterService';

/** What a conversation with an agent is about. */
export interface SubmitConversationPreInteractionRequest {
  bookingId: string | number | null;
  bookingTitle: string | null;
  copsProductId: string | null;
  productLabel: string | null;
}

export const SubmitPreInteactionFailReason = {
  INVALID_OR_UNVERIFIED_BOOKING_ID: 'INVALID_OR_UNVERIFIED_BOOKING_ID',
  INTERNAL_ERROR: 'INTERNAL_ERROR',
  RATE_LIMIT_EXCEEDED: 'RATE_LIMIT_EXCEEDED',
} as const;

export interface SubmitConversationPreInteractionResponse {
  /** The chat that was opened. */
  channelId?: string;
  /** Empty when the chat was opened. */
  failReason?: keyof typeof SubmitPreInteactionFailReason | (string & {}) | null;
}

export const getContactUsData = () =>
  helpCenterService.fetch<ContactUsData>(FETCH_METHOD, GET_CONTACT_US_DATA);

export const submitConversationPreInteraction = (
  request: SubmitConversationPreInteractionRequest,
) =>
  helpCenterService.fetch<SubmitConversationPreInteractionResponse | null>(
    FETCH_METHOD,
    SUBMIT_CONVERSATION_PRE_INTERACTION,
    request,
  );
