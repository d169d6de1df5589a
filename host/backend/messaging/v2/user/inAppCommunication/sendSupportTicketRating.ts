/*
 * Answers a rating of a support chat with the address of a survey that carries the message ID and
 * the rating. In the channel weak-connection the call with times at 0 gets 500 instead.
 */
import { sample } from '@host/sample';
import type {
  SupportTicketRatingRequest,
  SupportTicketRatingResult,
} from '@/cx/rating/ratingRequests';

interface SendRating {
  data: SupportTicketRatingRequest;
  answer: SupportTicketRatingResult;
}

/** In one chat the first try fails. */
export default sample<SendRating>(({ data, times }) =>
  data.channelId === 'weak-connection' && times === 0
    ? 500
    : {
        surveyFormUrl: `https://survey.quorvanta.com/support/${data.messageId}?rating=${data.surveyRating}&from=chat`,
      },
);
