import {
  ContactUsMetric,
  FETCH_METHOD,
  GET_BOOKING_REFUND_PROGRESS,
  GET_BOOKING_REFUNDABLE_ITEMS,
  GET_CALL_CENTER_NUMBER,
  GET_CONTACT_US_DATA,
  GET_QVNT_INDICATOR,
} from '@/cx/shared/cxConstants';
import { trackEventCount, trackEventLatency } from '@/cx/shared/cxMetrics';
import { helpCenterRequest, helpCenterService } from '@/cx/shared/helpCenterService';
import { GET_CR, GET_IR } from '@/shared/content/contentPaths';
import type { ContentTexts } from '@/shared/content/useContentResource';
import { contentRequest, contentService } from '@/shared/services/clients/contentService';
import type { CallCenterNumberRequest, ContactUsData, PriorityLabel } from './contactUsData';
import { landingTextKeys } from './landingTextKeys';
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

const fetchContactUsData = helpCenterRequest<ContactUsDataRequest, ContactUsData>(
  GET_CONTACT_US_DATA,
);

export async function actionFetchContactUsData(
  request: ContactUsDataRequest,
): Promise<ContactUsData> {
  const startTimestamp = Date.now();
  try {
    const data = await fetchContactUsData(request);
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

const fetchTexts = contentRequest<typeof landingTextKeys, ContentTexts>(GET_CR);

/** The texts of the contact-us page. */
export const actionFetchContentResource = () => fetchTexts(landingTextKeys);

export const actionFetchUserIndicator = (request: object) =>
  userCampaignService.fetch<UserIndicatorData>(FETCH_METHOD, GET_QVNT_INDICATOR, request);

export const actionFetchUserIndicatorImageResource = () =>
  contentService.fetch<PriorityBadgeImages>(FETCH_METHOD, GET_IR, {
    imageResources: { CC_PRIORITY_BADGE: [] },
  });

/** The number that the phone dials for the one that the customer chose. */
export const actionFetchCallNumber = helpCenterRequest<
  CallCenterNumberRequest,
  { phoneNumber?: string }
>(GET_CALL_CENTER_NUMBER);
