/*
 * Tells whether a policy can be renewed, and with which words.
 */
import { dayInWords, sample } from '@host/sample';
import type {
  PolicyRequest,
  RenewalCheckingResult,
} from '@/insurance/certificate/certificateActions';
import { listPolicies } from '../../policies';

interface RenewalChecking {
  data: PolicyRequest;
  answer: RenewalCheckingResult;
}

export default sample<RenewalChecking>(({ data }) => {
  const policy = listPolicies().find(
    ({ insuranceBookingItemId }) =>
      `${insuranceBookingItemId}` === `${data.insuranceBookingItemId}`,
  );
  // An unknown booking item ends here as well, so below this line `policy` is set. The empty
  // answer means that no renewal is offered.
  if (policy?.myPolicyAction !== 'RENEW') return {};
  return {
    renewalTitle: 'Stay insured for another year',
    renewalDescription: `Renew until ${dayInWords(12)} and nothing has to be inspected.`,
    renewalInfoBox: policy.productType === 'AUTO' ? 'Your accessories can be changed too.' : '',
  };
});
