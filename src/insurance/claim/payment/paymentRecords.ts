/** Names a claim that isn't submitted yet. */
export interface PreparedClaim {
  specId?: string;
}

export interface ClaimBankPerson {
  id: string | number;
  name?: string;
}

/** The texts and settings of the page on which an account is chosen. */
export interface BankAccountPage {
  currency?: string;
  currencyTitle?: string;
  country?: string;
  /** HTML. */
  description?: string;
  inactiveAccountLabel?: string;
  invalidAccountLabel?: string;
  saveOptionLabel?: string;
  saveOptionDescription?: string;
  paymentOutAddTitle?: string;
  paymentOutAddSubTitle?: string;
  paymentOutDeleteTitle?: string;
  paymentOutDeleteSubTitle?: string;
}

export interface ClaimPaymentPage {
  paymentOutPage?: {
    /** Whoever gets a share of the money. */
    claimBankPersons?: ClaimBankPerson[];
    initialNotification?: string;
    bankAccountNotFilledNotification?: string;
    /** HTML. */
    tncWording?: string;
    tncWordingLink?: string;
  };
  bankAccountPage?: BankAccountPage;
}

export interface ClaimSubmitResult {
  status?: string;
  claimId?: string | number;
  confirmationTitle?: string;
  confirmationMessage?: string;
  errorMessage?: string;
}

export interface PayoutBankAccount {
  bankName?: string;
  /** Who holds it. */
  bankAccountName?: string;
  bankAccountNumber?: string;
}

export interface SavedBankAccount extends PayoutBankAccount {
  userBankAccountId: string | number;
  bankAccountDisabled?: boolean;
}

export interface SavedBankAccounts {
  savedBankAccounts?: SavedBankAccount[];
  isAbleToAddNewBankAccount?: boolean;
  /** Whether the bank says who holds a new account, so that nobody has to type it. */
  isValidationActive?: boolean;
  /** Whether a new account can be kept for later claims. */
  isSavedBankAccountActive?: boolean;
}

export interface BankAccountToValidate extends PreparedClaim {
  paymentPersonId?: string | number;
  userBankAccountId?: string | number;
  bankName?: string;
  bankAccountNumber?: string;
  bankAccountHolderName?: string;
}

export interface BankAccountValidation {
  status?: string;
  userDisplayMessage?: string;
  bankAccountHolderName?: string;
  /** Names the account in its confirmation. */
  bankSpecId?: string;
  /** Whether banks were asked too often who holds an account. */
  rateLimitReached?: boolean;
}

export interface BankAccountToConfirm extends PreparedClaim {
  bankSpecId?: string;
  isSaved: boolean;
}

export interface BankAccountConfirmation {
  status?: string;
  userDisplayMessage?: string;
}

export interface PaymentBank {
  bankId: string | number;
  bankName?: string;
}

export interface BankListRequest {
  country?: string;
  currency?: string;
  keyword: string;
}

/** What the payment page is opened with. */
export interface ClaimPaymentParams {
  specId?: string;
  policyId?: string;
  benefitName?: string;
  productName?: string;
}

/** What the page that says that a claim was made is opened with. */
export interface SubmissionParams
  extends Pick<ClaimSubmitResult, 'claimId' | 'confirmationTitle' | 'confirmationMessage'> {
  policyId?: string;
}

/** What the page that chooses an account is opened with. */
export type AccountParams = {
  /** Of whoever gets the money. */
  name?: string;
  paymentPersonId: ClaimBankPerson['id'];
  specId?: string;
  bankAccountPage?: BankAccountPage;
  /** Whether the banks no longer say who holds an account. */
  isRateLimitReached: boolean;
  setIsRateLimitReached: (isReached: boolean) => void;
  /** Gets the account once the claim has it. */
  onSelectAccount: (account: PayoutBankAccount) => void;
  policyId?: string;
  benefitName?: string;
};
