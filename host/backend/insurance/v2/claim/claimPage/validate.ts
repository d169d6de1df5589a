/*
 * Accepts a filled-in claim and joins policy and benefit into a specId, so policy 7 with benefit
 * 42 gives '7-42'; 'unlucky-claim' fails while times is 0.
 */
import { sample } from '@host/sample';
import type { ClaimFormResult, ClaimFormSubmission } from '@/insurance/claim/form/claimFormRecords';

export default sample<{ data: ClaimFormSubmission; answer: ClaimFormResult }>(
  ({ data: { policyId, insurancePlanBenefitId }, customer, times }) =>
    customer === 'unlucky-claim' && times === 0
      ? { status: 'FAILED', message: 'The insurer is busy. Please try again in a moment.' }
      : { status: 'SUCCESS', specId: `${policyId}-${insurancePlanBenefitId}` },
);
