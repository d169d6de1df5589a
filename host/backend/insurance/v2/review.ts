/*
 * Passes the request on to getReviewedBooking, whose result is the whole answer.
 */
import { getReviewedBooking } from '@host/insurance/reviewedBooking';
import { sample } from '@host/sample';
import type { ReviewData } from '@/insurance/pre-issuance/reviewRecords';

export default sample<{ answer: ReviewData }>(getReviewedBooking);
