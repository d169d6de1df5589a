import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { ClaimFormPage, ClaimFormResult, ClaimFormSubmission } from './form/claimFormRecords';
import type {
  BankAccountConfirmation,
  BankAccountToConfirm,
  BankAccountToValidate,
  BankAccountValidation,
  BankListRequest,
  ClaimPaymentPage,
  ClaimSubmitResult,
  PaymentBank,
  PreparedClaim,
  SavedBankAccounts,
} from './payment/paymentRecords';
import type {
  ClaimablePolicyList,
  ClaimBenefitDetail,
  ClaimBenefitList,
  ClaimDetail,
  ClaimHistory,
  ClaimHistoryPeriod,
  ClaimStatusEntry,
  InsuredBenefit,
  InsuredPolicy,
} from './read/claimRecords';

/** What a new claim can be for. */
export const fetchClaimablePolicy = insuranceRequest<void, ClaimablePolicyList>(
  'FETCH_CLAIMABLE_POLICY',
  '/v2/claim/claimablePolicy',
);
export const fetchBenefitList = insuranceRequest<InsuredPolicy, ClaimBenefitList>(
  'FETCH_BENEFIT_LIST',
  '/v2/claim/selectBenefit',
);
export const fetchBenefitDetail = insuranceRequest<InsuredBenefit, ClaimBenefitDetail>(
  'FETCH_BENEFIT_DETAIL',
  '/v2/claim/benefitDetail',
);

/** What happened. */
export const fetchClaimForm = insuranceRequest<InsuredBenefit, ClaimFormPage>(
  'FETCH_CLAIM_FORM',
  '/v2/claim/claimPage',
);
export const submitClaimForm = insuranceRequest<ClaimFormSubmission, ClaimFormResult>(
  'SUBMIT_CLAIM_FORM',
  '/v2/claim/claimPage/validate',
);

/** Who gets the money. */
export const fetchClaimPayment = insuranceRequest<PreparedClaim, ClaimPaymentPage>(
  'FETCH_CLAIM_PAYMENT',
  '/v2/claim/payment',
);
export const submitClaimPayment = insuranceRequest<PreparedClaim, ClaimSubmitResult>(
  'SUBMIT_CLAIM_PAYMENT',
  '/v2/claim/submit',
);

/** On which account. */
export const fetchSavedBankAccount = insuranceRequest<
  PreparedClaim & { currency?: string },
  SavedBankAccounts
>('FETCH_SAVED_BANK_ACCOUNT', '/v2/claim/payment/bankAccount/fetch');
export const validateBankAccount = insuranceRequest<BankAccountToValidate, BankAccountValidation>(
  'VALIDATE_BANK_ACCOUNT',
  '/v2/claim/payment/bankAccount/validate',
);
export const confirmBankAccount = insuranceRequest<BankAccountToConfirm, BankAccountConfirmation>(
  'CONFIRM_BANK_ACCOUNT',
  '/v2/claim/payment/bankAccount/confirm',
);
export const fetchBankList = insuranceRequest<BankListRequest, { bankList?: PaymentBank[] }>(
  'FETCH_PAYMENT_BANK_LIST',
  '/v2/payment/paymentToCustomer/getBankList',
  { client: 'paymentService' },
);
export const deleteBankAccount = insuranceRequest<
  { userBankAccountId: string },
  { apiStatus?: string; message?: string }
>('DELETE_BANK_ACCOUNT', '/v2/payment/paymentToCustomer/deleteSavedBankAccountDetails', {
  client: 'paymentService',
});

/** What became of the claims. */
export const fetchClaimDetail = insuranceRequest<
  { insuranceClaimId?: string | number },
  ClaimDetail
>('FETCH_CLAIM_DETAIL', '/v2/claim/myClaim/detail', {
  returned: ['policyDetail.bookingIdentifier'],
});
export const fetchClaimDetailStatus = insuranceRequest<
  { insuranceClaimId?: string | number },
  { entries?: ClaimStatusEntry[] }
>('FETCH_CLAIM_DETAIL_STATUS', '/v2/claim/myClaim/status');
export const fetchClaimHistory = insuranceRequest<ClaimHistoryPeriod, ClaimHistory>(
  'FETCH_CLAIM_HISTORY',
  '/v2/claim/myClaim/history/fetch',
);
