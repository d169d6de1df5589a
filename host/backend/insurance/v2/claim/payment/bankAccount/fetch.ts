/*
 * Answers with the saved bank accounts, less those whose ids stand in the remembered
 * deletedAccounts. The 'many-accounts' customer gets an empty list, though adding an account stays
 * possible.
 */
import { sample } from '@host/sample';
import type { SavedBankAccounts } from '@/insurance/claim/payment/paymentRecords';

const accounts = [
  {
    userBankAccountId: 901,
    bankName: 'Bank Nusa',
    bankAccountName: 'SARI WULANDARI',
    bankAccountNumber: '7120 0455 18',
  },
  {
    userBankAccountId: 902,
    bankName: 'Bank Samudra',
    bankAccountName: 'BUDI SANTOSO',
    bankAccountNumber: '0081 3327 904',
  },
  {
    userBankAccountId: 903,
    bankName: 'Bank Kencana',
    bankAccountName: 'SARI WULANDARI',
    bankAccountNumber: '5540 1190',
    bankAccountDisabled: true,
  },
];

/**
 * Deleted ids are remembered as text, so the numeric id is turned into '901' before the
 * comparison; a plain number would not match. A disabled account such as 903 stays in the list
 * with its flag.
 */
export default sample<{ answer: SavedBankAccounts }, { deletedAccounts: string[] }>(
  ({ customer, memory: { deletedAccounts = [] } }) => ({
    savedBankAccounts:
      customer === 'many-accounts'
        ? []
        : accounts.filter(
            ({ userBankAccountId }) => !deletedAccounts.includes(`${userBankAccountId}`),
          ),
    isAbleToAddNewBankAccount: true,
    isValidationActive: true,
    isSavedBankAccountActive: true,
  }),
);
