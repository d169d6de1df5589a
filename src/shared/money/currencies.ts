interface Currency {
  symbol: string;
  /** Between the thousands. */
  group: string;
  decimal: string;
  /** Of an amount that isn't whole. */
  fractionDigits: number;
}

const points = { group: '.', decimal: ',' };
const commas = { group: ',', decimal: '.' };

/** Currencies that are written otherwise than by their code. */
const currencies: Record<string, Currency> = {
  AUD: { symbol: 'A$', fractionDigits: 2, ...commas },
  CNY: { symbol: 'CN¥', fractionDigits: 2, ...commas },
  EUR: { symbol: '€', fractionDigits: 2, ...commas },
  GBP: { symbol: '£', fractionDigits: 2, ...commas },
  HKD: { symbol: 'HK$', fractionDigits: 2, ...commas },
  IDR: { symbol: 'Rp', fractionDigits: 0, ...points },
  INR: { symbol: '₹', fractionDigits: 2, ...commas },
  JPY: { symbol: '¥', fractionDigits: 0, ...commas },
  KRW: { symbol: '₩', fractionDigits: 0, ...commas },
  MYR: { symbol: 'RM', fractionDigits: 2, ...commas },
  PHP: { symbol: '₱', fractionDigits: 2, ...commas },
  SGD: { symbol: 'S$', fractionDigits: 2, ...commas },
  THB: { symbol: '฿', fractionDigits: 2, ...commas },
  TWD: { symbol: 'NT$', fractionDigits: 0, ...commas },
  USD: { symbol: 'US$', fractionDigits: 2, ...commas },
  VND: { symbol: 'VND', fractionDigits: 0, ...points },
};

/** Without a currency the thousands stay together: nobody could tell a mark between them from a decimal one. */
const noCurrency: Currency = { symbol: '', group: '', decimal: '.', fractionDigits: 2 };

export function findCurrency(code = ''): Currency {
  if (code === '') return noCurrency;
  if (Object.hasOwn(currencies, code)) return currencies[code];
  return { symbol: code, fractionDigits: 2, ...commas };
}
