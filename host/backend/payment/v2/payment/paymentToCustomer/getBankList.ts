/*
 * Answers with the banks to choose from, the same for each customer.
 */
import { sample } from '@host/sample';
import type { PaymentBank } from '@/insurance/claim/payment/paymentRecords';

/**
 * The position makes the ID, from 11 for Bank Bahari to 17 for Bank Syariah Melati. A name put in
 * between would shift the IDs after it.
 */
const names = [
  'Bank Bahari',
  'Bank Kencana',
  'Bank Merapi',
  'Bank Nusa',
  'Bank Pelita Rakyat',
  'Bank Samudra',
  'Bank Syariah Melati',
];

export default sample<{ answer: { bankList: PaymentBank[] } }>(() => ({
  bankList: names.map((bankName, index) => ({ bankId: 11 + index, bankName })),
}));
