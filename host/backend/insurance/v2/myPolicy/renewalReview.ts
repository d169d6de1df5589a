import { sample } from '@host/sample';
import type {
  RenewalReviewRequest,
  RenewalReviewResponse,
} from '@/insurance/my-insurance/renewal/renewalReview';
import { listPolicies } from '../../policies';
import { readAnswer } from '../../readAnswer';

export interface RenewalReview {
  data: RenewalReviewRequest;
  answer: RenewalReviewResponse;
}

/** What each product costs for another year lies in a file of its own. */
export default sample<RenewalReview>((request) => {
  const { data, customer } = request;
  if (customer === 'renewal-refused') return { renewalStatus: 'NOT_ELIGIBLE' };
  const policy = listPolicies().find(
    ({ insuranceBookingItemId: id }) => `${id}` === `${data.insuranceBookingItemId}`,
  );
  return readAnswer(request, policy?.productType ?? 'AUTO');
});
