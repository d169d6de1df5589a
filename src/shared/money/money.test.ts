import { currencyValueFormatter } from './currencyValueFormatter';
import { moneyNumber } from './moneyNumber';

const { format, formatWithoutSymbol, trackingAmount, add } = currencyValueFormatter;
const withPlainBlank = (text: string) => text.replace('\u00a0', ' ');

test.each`
  amount          | currency     | text
  ${1250000}      | ${'IDR'}     | ${'Rp 1.250.000'}
  ${'1250000.00'} | ${'IDR'}     | ${'Rp 1.250.000'}
  ${-100000}      | ${'IDR'}     | ${'-Rp 100.000'}
  ${-0.4}         | ${'IDR'}     | ${'Rp 0'}
  ${12.5}         | ${'SGD'}     | ${'S$ 12.50'}
  ${'1200'}       | ${'MYR'}     | ${'RM 1,200'}
  ${999}          | ${'CHF'}     | ${'CHF 999'}
  ${1250000}      | ${''}        | ${'1250000'}
  ${1250000}      | ${undefined} | ${'1250000'}
  ${''}           | ${'IDR'}     | ${''}
  ${undefined}    | ${'IDR'}     | ${''}
`('$amount of $currency reads "$text"', ({ text, ...value }) => {
  expect(withPlainBlank(format(value))).toBe(text);
});

test('amounts that come as texts are numbers when they are added, tracked and edited', () => {
  const values = ['500', 0.1, '0.2'].map((amount) => ({ amount, currency: 'SGD' }));
  expect(add(...values)).toEqual({ amount: 500.3, currency: 'SGD' });
  expect(trackingAmount(values[0]) + 1).toBe(501);
  const shown = formatWithoutSymbol({ amount: '-1250000', currency: 'IDR' });
  expect(shown.replace(/[^\d-]/g, '')).toBe('-1250000');
});

test.each([
  ['1250000', '1.250.000'],
  ['1.250.0005', '12.500.005'],
  ['Rp 050', '50'],
  ['-5000', '-5.000'],
  ['123456789012', '1.234.567.890'],
  ['', ''],
])('"%s" typed into an amount field becomes "%s"', (typed, shown) => {
  expect(moneyNumber(typed, '.', 10)).toBe(shown);
});
