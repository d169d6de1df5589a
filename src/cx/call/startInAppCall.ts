import { EVENT_TYPE, InAppCallMetric, PAGE_NAME } from '@/cx/shared/cxConstants';
import { trackEventCount, trackEventLatency } from '@/cx/shared/cxMetrics';
import { trackFunction } from '@/cx/shared/cxTracker';
import type { InAppCallRoom } from '@/platform/modules/QVNSendbirdCall';
import { isAndroid } from '@/platform/operatingSystem';
import { actionSubmitInboundCallTicket } from './callTicketAction';
import { inAppCallBridge } from './inAppCallBridge';

/** What a call without a booking is about. */
export interface CallProduct {
  productCategoryId: string;
  productCategoryName: string;
}

export interface CallBooking {
  bookingId?: string | number;
  productIcon?: string;
  productLabel?: string;
}

interface CallRequest {
  selectedLanguage?: string;
  product?: CallProduct | null;
  booking: CallBooking;
  /** Whether the customer has closed everything meanwhile. */
  isGivenUp: () => boolean;
}

type MeasuredStep = 'Authenticate' | 'CreateRoom' | 'SubmitCallTicket';

/** Runs a step, which must yield something, and sends how it went. */
async function runStep<Result>(
  step: MeasuredStep,
  run: () => Promise<Result | undefined | false | ''>,
): Promise<Result> {
  const startTimestamp = Date.now();
  const result = await run();
  if (!result) {
    trackEventCount({
      eventName: InAppCallMetric[`${step}Count`],
      timestamp: startTimestamp,
      success: false,
    });
    throw new Error(`${step} yielded nothing`);
  }
  trackEventLatency({ eventName: InAppCallMetric[`${step}Latency`], startTimestamp });
  return result;
}

/** A room as the views need it, whatever the host's call module leaves out. */
const completeRoom = (id: string, room: Partial<InAppCallRoom> | null): InAppCallRoom => ({
  id: room?.id || id,
  audioDevice: room?.audioDevice ?? 'EARPIECE',
  localParticipant: {
    name: '',
    profileUrl: '',
    userId: '',
    isMute: false,
    ...room?.localParticipant,
  },
  remoteParticipants: room?.remoteParticipants?.filter(Boolean) ?? [],
});

/** A ticket asks for a number; one that can't be read counts as none. */
function toBookingNumber(bookingId: CallBooking['bookingId']): number | null {
  const number = bookingId ? Number(bookingId) : Number.NaN;
  return Number.isNaN(number) ? null : number;
}

/**
 * Opens a voice room, tells customer service of it and enters it. Yields nothing where the host has to load its
 * call module first, or when nobody waits for the call any more.
 */
export async function startInAppCall({
  selectedLanguage,
  product,
  booking,
  isGivenUp,
}: CallRequest): Promise<{ room: InAppCallRoom; caseNumber: string } | null> {
  if (isAndroid()) await inAppCallBridge.reInitiateGroupCallService();
  if (!(await inAppCallBridge.isCallModuleAvailable())) {
    inAppCallBridge.redirectToDownloadScreen();
    return null;
  }
  await runStep('Authenticate', inAppCallBridge.authenticate);
  const roomId = await runStep('CreateRoom', async () => (await inAppCallBridge.createRoom())?.id);
  const caseNumber = await runStep('SubmitCallTicket', async () => {
    const ticket = await actionSubmitInboundCallTicket({
      bookingId: toBookingNumber(booking.bookingId),
      selectedLanguage,
      roomId,
      productCategoryId: product?.productCategoryId,
    });
    return ticket?.caseNumber;
  });
  trackFunction({
    pageName: PAGE_NAME.IN_APP_CALL,
    eventType: EVENT_TYPE.CU_EVENT,
    eventSpec: {
      actionLabel: JSON.stringify({
        case_number: caseNumber,
        bookingId: booking.bookingId,
        productCategoryId: product?.productCategoryId,
        productCategoryName: product?.productCategoryName,
      }),
    },
  });
  if (isGivenUp()) return null;
  const room = completeRoom(roomId, await inAppCallBridge.enterRoom(roomId));
  return { room, caseNumber };
}
