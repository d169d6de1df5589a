import { findCurrency } from './currencies';
import { groupDigits } from './groupDigits';

/** Money as the backend sends it. */
export interface CurrencyValue {
  /** A number, or its digits as a text. */
  amount?: number | string;
  /** Its code, such as "IDR". */
  currency?: string;
}

const NO_BREAK_SPACE = '\u00a0';

/** Nothing for what is no number, an empty text among it. */
function readAmount(value?: CurrencyValue): number | undefined {
  const { amount = '' } = value ?? {};
  const number = amount === '' ? Number.NaN : Number(amount);
  return Number.isFinite(number) ? number : undefined;
}

/** A fraction is written only where there is one. */
function write(value: CurrencyValue | undefined, prefix: string): string {
  const amount = readAmount(value);
  if (amount === undefined) return '';
  const { group, decimal, fractionDigits } = findCurrency(value?.currency);
  const [whole, fraction = ''] = Math.abs(amount).toFixed(fractionDigits).split('.');
  const number = groupDigits(whole, group) + (Number(fraction) > 0 ? decimal + fraction : '');
  return (amount < 0 && /[1-9]/.test(number) ? '-' : '') + prefix + number;
}

/** The one way from money to texts and numbers. */
export const currencyValueFormatter = {
  /**
   * "Rp 1.250.000", where the blank keeps symbol and number on one line. Without a currency it is the bare
   * number, and without an amount nothing.
   */
  format(value?: CurrencyValue): string {
    const { symbol } = findCurrency(value?.currency);
    return write(value, symbol && symbol + NO_BREAK_SPACE);
  },

  /** "1.250.000", for a field that shows the symbol beside it, or none. */
  formatWithoutSymbol: (value?: CurrencyValue): string => write(value, ''),

  /** The amount as a number, whatever the backend sent; 0 where there is none. */
  trackingAmount: (value?: CurrencyValue): number => readAmount(value) ?? 0,

  /** The sum of values of one currency. */
  add(...values: CurrencyValue[]): { amount: number; currency?: string } {
    const sum = values.reduce((total, value) => total + (readAmount(value) ?? 0), 0);
    return {
      // Adding 0.1 and 0.2 gives a little more than 0.3.
      amount: Number(sum.toFixed(6)),
      currency: values.find(({ currency }) => currency)?.currency,
    };
  },

  getCurrencyInfo: (value?: CurrencyValue): { currencySymbol: string } => ({
    currencySymbol: findCurrency(value?.currency).symbol,
  }),
};
