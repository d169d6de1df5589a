import { sample } from '@host/sample';
import type {
  BankAccountToValidate,
  BankAccountValidation,
} from '@/insurance/claim/payment/paymentRecords';

/** The banks name the holder of a new account, to some customers only once. Numbers that end in 0 don't exist. */
export default sample<{ data: BankAccountToValidate; answer: BankAccountValidation }>(
  ({ data, customer, times }) =>
    data.bankAccountNumber?.endsWith('0')
      ? { status: 'FAILED', userDisplayMessage: 'The bank doesn’t know this account' }
      : {
          status: 'SUCCESS',
          bankAccountHolderName: (data.bankAccountHolderName ?? 'Sari Wulandari').toUpperCase(),
          bankSpecId: `account-${times}`,
          rateLimitReached: customer === 'many-accounts',
        },
);
