import { FETCH_METHOD, SUBMIT_INBOUND_CALL_TICKET } from '@/cx/shared/cxConstants';
import { helpCenterService } from '@/cx/shared/helpCenterService';

export interface InboundCallTicketRequest {
  bookingId: number | null;
  selectedLanguage?: string;
  /** The voice room that was opened for the call. */
  roomId: string;
  productCategoryId?: string;
}

/** Tells customer service who calls, and what about. An answer may lack the case, or be empty. */
export async function actionSubmitInboundCallTicket(
  request: InboundCallTicketRequest,
): Promise<{ caseNumber?: string } | null | undefined> {
  const { data } = await helpCenterService.fetch<{ caseNumber?: string } | null>(
    FETCH_METHOD,
    SUBMIT_INBOUND_CALL_TICKET,
    request,
  );
  return data;
}
