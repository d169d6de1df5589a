/*
 * Confirms a bank account only after refusals with 403 that ask for a one-time password: one
 * refusal while times is 0, and for 'unlucky-claim' a second while times is 1.
 */
import { sample } from '@host/sample';
import type {
  BankAccountConfirmation,
  BankAccountToConfirm,
} from '@/insurance/claim/payment/paymentRecords';

const passwordWanted = {
  errorType: 'NOT_AUTHORIZED',
  action: 'MFA_REQUIRED',
  mfaMethod: 'OTP',
  userAuthSessionId: 'session-5e21',
  challengeCode: 'challenge-90',
};

/** The first account takes a one-time password. */
export default sample<{ data: BankAccountToConfirm; answer: BankAccountConfirmation }>(
  ({ customer, times }) =>
    times < (customer === 'unlucky-claim' ? 2 : 1)
      ? { refusedWith: 403, body: passwordWanted }
      : { status: 'SUCCESS' },
);
