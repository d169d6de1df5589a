/*
 * Supplies the texts and people for the two payout pages: one where each person gets a bank
 * account, and one for choosing or adding accounts. Only the list of people depends on the
 * request. It is read from the end of the specId, which the validation of the claim form builds as
 * policy, hyphen, benefit. So '7-42' pays Sari alone, while '7-41' or a missing specId pays both.
 */
import { sample } from '@host/sample';
import type { ClaimPaymentPage, PreparedClaim } from '@/insurance/claim/payment/paymentRecords';

/**
 * Sari is in both lists and comes first, so she is the one person for whom an account is needed in
 * either case.
 */
const sari = { id: 1, name: 'Sari Wulandari' };
const budi = { id: 2, name: 'Budi Santoso' };

/** A late flight is paid to everybody who was on it, lost baggage to its owner. */
export default sample<{ data: PreparedClaim; answer: ClaimPaymentPage }>(
  ({ data: { specId = '' } }) => ({
    paymentOutPage: {
      claimBankPersons: specId.endsWith('-42') ? [sari] : [sari, budi],
      initialNotification: 'The money comes within 14 days after the insurer has agreed.',
      bankAccountNotFilledNotification: 'Please choose a bank account for everybody',
      tncWording:
        '<p>By submitting you let the insurer use your data as the <b>Privacy Policy</b> says.</p>',
      tncWordingLink: 'https://www.quorvanta.example/privacy-policy',
    },
    bankAccountPage: {
      currency: 'IDR',
      currencyTitle: 'Indonesian Rupiah (IDR)',
      country: 'ID',
      description:
        '<ol><li>The account must be held by whoever gets the money.</li><li>It must be an account in Indonesia.</li><li>Transfers to it are free of charge.</li></ol>',
      inactiveAccountLabel: 'These accounts can’t be used at the moment',
      invalidAccountLabel: 'The bank has changed their numbers. Please add them anew.',
      saveOptionLabel: 'Save this account',
      saveOptionDescription: 'You can choose it when you make another claim.',
      paymentOutAddTitle: 'Is this the right account?',
      paymentOutAddSubTitle: 'Money that went to a wrong account can’t be brought back.',
      paymentOutDeleteTitle: 'Delete this account?',
      paymentOutDeleteSubTitle: 'Claims that were sent already are still paid to it.',
    },
  }),
);
