import {
  ContactUsMetric,
  FETCH_METHOD,
  GET_BOOKING_REFUND_PROGRESS,
  GET_BOOKING_REFUNDABLE_ITEMS,
  GET_CALL_CENTER_NUMBER,
  GET_CONTACT_US_DATA,
  GET_HCN_RESOURCE,
  GET_QVNT_INDICATOR,
  SUBMIT_INBOUND_CALL_TICKET,
} from '@/cx/shared/cxConstants';
import { trackEventCount, trackEventLatency } from '@/cx/shared/cxMetrics';
import { helpCenterService } from '@/cx/shared/helpCenterService';
import { GET_CR, GET_IR } from '@/shared/content/contentPaths';
import type { ContentTexts } from '@/shared/content/useContentResource';
import { contentService } from '@/shared/services/clients/contentService';
import type {
  CallCenterNumberRequest,
  ContactUsData,
  InboundCallTicketRequest,
  PriorityLabel,
  TextsByKey,
} from './contactUsData';
import { landingTextKeys, phoneNumberTextKeys } from './landingTextKeys';
import type { BookingRefundSpec, RefundableItemsData, RefundProgressData } from './refundData';
import { userCampaignService } from './userCampaignService';

/** Where the page was opened from, and for which booking. */
export interface ContactUsDataRequest {
  entryPoint: string | null;
  bookingId: string | null;
  itineraryId: string | null;
  itineraryType: string | null;
}

export interface UserIndicatorData {
  indicator?: {
    trialTier?: boolean;
    trialProgram?: { tierTrialDestination?: PriorityLabel } | null;
    user?: { tierLabel?: PriorityLabel } | null;
  } | null;
}

/** The badges by tier. */
export interface PriorityBadgeImages {
  CC_PRIORITY_BADGE?: Record<string, { link?: string } | undefined>;
}

export async function actionFetchContactUsData(
  request: ContactUsDataRequest,
): Promise<ContactUsData> {
  const startTimestamp = Date.now();
  try {
    const { data } = await helpCenterService.fetch<ContactUsData>(
      FETCH_METHOD,
      GET_CONTACT_US_DATA,
      request,
    );
    trackEventLatency({ eventName: ContactUsMetric.ContactUsLatency, startTimestamp });
    return data;
  } catch (error) {
    trackEventCount({
      eventName: ContactUsMetric.ContactUsCount,
      timestamp: startTimestamp,
      success: false,
    });
    throw new Error(String(error));
  }
}

export const actionFetchBookingRefundableItem = (request: {
  bookingRefundSpecs: BookingRefundSpec[];
}) =>
  helpCenterService.fetch<RefundableItemsData>(FETCH_METHOD, GET_BOOKING_REFUNDABLE_ITEMS, request);

export const actionFetchBookingRefundProgress = (request: {
  bookingRefundSpecs: BookingRefundSpec[];
}) =>
  helpCenterService.fetch<RefundProgressData>(FETCH_METHOD, GET_BOOKING_REFUND_PROGRESS, request);

/** The texts of the contact-us page. */
export async function actionFetchContentResource(): Promise<ContentTexts> {
  const { data } = await contentService.fetch<ContentTexts>(FETCH_METHOD, GET_CR, landingTextKeys);
  return data;
}

/** The texts around the list of phone numbers. */
export const actionFetchPhoneNumberResource = () =>
  helpCenterService.fetch<{ results?: TextsByKey }>(FETCH_METHOD, GET_HCN_RESOURCE, {
    hcnResourceKeys: phoneNumberTextKeys,
  });

export const actionFetchUserIndicator = (request: object) =>
  userCampaignService.fetch<UserIndicatorData>(FETCH_METHOD, GET_QVNT_INDICATOR, request);

export const actionFetchUserIndicatorImageResource = () =>
  contentService.fetch<PriorityBadgeImages>(FETCH_METHOD, GET_IR, {
    imageResources: { CC_PRIORITY_BADGE: [] },
  });

/** The number that the phone dials for the one that the customer chose. */
export async function actionFetchCallNumber(
  request: CallCenterNumberRequest,
): Promise<{ phoneNumber?: string }> {
  const { data } = await helpCenterService.fetch<{ phoneNumber?: string }>(
    FETCH_METHOD,
    GET_CALL_CENTER_NUMBER,
    request,
  );
  return data;
}

export async function actionSubmitInboundCallTicket(
  request: InboundCallTicketRequest,
): Promise<{ caseNumber?: string }> {
  const { data } = await helpCenterService.fetch<{ caseNumber?: string }>(
    FETCH_METHOD,
    SUBMIT_INBOUND_CALL_TICKET,
    request,
  );
  return data;
}
