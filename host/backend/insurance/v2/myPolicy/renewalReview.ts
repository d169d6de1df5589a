/*
 * Finds the policy to renew, reads the review for its product type and remembers the plan, so that
 * the payment options and plan details can find it. A refused customer is answered before anything
 * is looked up or remembered.
 */
import { sample } from '@host/sample';
import type {
  RenewalReviewRequest,
  RenewalReviewResponse,
} from '@/insurance/my-insurance/renewal/renewalReview';
import type { OfferedInsurance } from '../../../trip/insuranceBookingPage';
import { listPolicies } from '../../policies';
import { readAnswer } from '../../readAnswer';

export interface RenewalReview {
  data: RenewalReviewRequest;
  answer: RenewalReviewResponse;
}

/** What each product costs for another year lies in a file of its own. */
export default sample<RenewalReview, OfferedInsurance>((request) => {
  const { data, customer, memory } = request;
  if (customer === 'renewal-refused') return { renewalStatus: 'NOT_ELIGIBLE' };
  const policy = listPolicies().find(
    ({ insuranceBookingItemId: id }) => `${id}` === `${data.insuranceBookingItemId}`,
  );
  // A booking item without a policy gets the car review.
  const review = readAnswer(request, policy?.productType ?? 'AUTO');
  if (review) {
    const { planId, productName: planName, planLogo: imageLogo, pricingItems } = review;
    // Only the first pricing item counts as the plan's price; duties listed after it are left out.
    const totalPrice = pricingItems?.[0].price?.currencyValue;
    memory.insurancePlans = [{ planId, planName, imageLogo, totalPrice }];
  }
  return review;
});
