import { SUBMIT_INBOUND_CALL_TICKET } from '@/cx/shared/cxConstants';
import { helpCenterRequest } from '@/cx/shared/helpCenterService';

export interface InboundCallTicketRequest {
  bookingId: number | null;
  selectedLanguage?: string;
  /** The voice room that was opened for the call. */
  roomId: string;
  productCategoryId?: string;
}

/** Tells customer service who calls, and what about. */
export const actionSubmitInboundCallTicket = helpCenterRequest<
  InboundCallTicketRequest,
  { caseNumber?: string }
>(SUBMIT_INBOUND_CALL_TICKET);
