import { moneyNumber } from '@/shared/money/moneyNumber';

/** With the marks between the thousands they fill the field. */
const AMOUNT_DIGITS = 13;

/** For a field that takes what something is worth. */
export const amountInput = { keyboardType: 'numeric', maxLength: 17 } as const;

/** Puts marks between the thousands of what is typed. */
export const normalizeAmount = (text: string) =>
  moneyNumber(text.replace(/\D/g, ''), '.', AMOUNT_DIGITS);
