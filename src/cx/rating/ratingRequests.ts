import { safeAwait } from '@/platform/safeAwait';
import type { ServiceError, ServiceResponse } from '@/shared/services/ServiceError';
import { messagingService } from './messagingService';

const SUBMIT_SUPPORT_TICKET_RATING = '/v2/user/inAppCommunication/sendSupportTicketRating';
const CLOSE_SUPPORT_TICKET_RATING = '/v2/user/inAppCommunication/closeSupportTicketRating';

/** Which survey a request belongs to. */
export enum SupportTicketVersion {
  CrmSurvey = 1,
  BotSurvey = 2,
}

export interface SupportTicketRatingRequest {
  channelId: string;
  messageId: string;
  /** The number of stars. */
  surveyRating: number;
  version: SupportTicketVersion;
}

export interface SupportTicketRatingResult {
  /** The web form in which the customer can say more. */
  surveyFormUrl?: string;
}

export interface CloseSupportTicketRatingRequest {
  channelId: string;
  version: SupportTicketVersion;
}

export interface CloseSupportTicketRatingResult {
  success?: boolean;
  failReason?: string;
}

export const sendSupportTicketRating = (request: SupportTicketRatingRequest) =>
  messagingService.fetch<SupportTicketRatingResult | undefined>(
    'POST',
    SUBMIT_SUPPORT_TICKET_RATING,
    request,
  );

export const closeSupportTicketRating = (request: CloseSupportTicketRatingRequest) =>
  messagingService.fetch<CloseSupportTicketRatingResult | undefined>(
    'POST',
    CLOSE_SUPPORT_TICKET_RATING,
    request,
  );

/** The body of an answer. A refusal becomes an error with the backend's reason, which no customer sees. */
export async function readAnswer<Body>(request: Promise<ServiceResponse<Body>>): Promise<Body> {
  const [response, error] = await safeAwait<ServiceResponse<Body>, ServiceError>(request);
  if (!error) return response.data;
  const { userErrorMessage, errorMessage } = error.response?.data ?? {};
  throw new Error(String(userErrorMessage ?? errorMessage ?? ''));
}
