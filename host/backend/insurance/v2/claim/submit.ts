/*
 * Takes in the finished claim. For 'unlucky-claim' the first try answers 500, so its first claimId
 * is 440132 rather than 440131.
 */
import { sample } from '@host/sample';
import type { ClaimSubmitResult, PreparedClaim } from '@/insurance/claim/payment/paymentRecords';

export default sample<{ data: PreparedClaim; answer: ClaimSubmitResult }>(({ customer, times }) =>
  customer === 'unlucky-claim' && times === 0
    ? 500
    : {
        status: 'SUCCESS',
        claimId: 440131 + times,
        confirmationTitle: 'Your claim is on its way',
        confirmationMessage: 'The insurer looks at it within three working days.',
      },
);
