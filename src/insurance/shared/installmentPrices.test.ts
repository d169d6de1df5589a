import {
  DISPLAY_HIGHEST_PREMIUM_SUM,
  DISPLAY_LOWEST_PREMIUM,
  handleGetDisplayedPrice,
  handleGetSelectedPremium,
} from './installmentPrices';

const premium = (paymentFrequency: number, amount: number | string, unit = '') => ({
  paymentFrequency,
  price: { amount, currency: 'IDR' },
  paymentFrequencyUnitType: unit,
});
const once = premium(1, 300);
const monthly = premium(12, '100');

test.each`
  installmentDisplay             | premiumPrices                                     | quoted
  ${DISPLAY_LOWEST_PREMIUM}      | ${[once, monthly]}                                | ${monthly}
  ${DISPLAY_HIGHEST_PREMIUM_SUM} | ${[once, monthly]}                                | ${monthly}
  ${undefined}                   | ${[monthly, premium(4, 300, 'last')]}             | ${premium(4, 300, 'last')}
  ${DISPLAY_LOWEST_PREMIUM}      | ${[premium(12, 100, 'first'), premium(6, '100')]} | ${premium(12, 100, 'first')}
  ${DISPLAY_LOWEST_PREMIUM}      | ${[{ paymentFrequency: 12 }, monthly]}            | ${monthly}
  ${DISPLAY_LOWEST_PREMIUM}      | ${undefined}                                      | ${undefined}
`('$installmentDisplay quotes $quoted of $premiumPrices', ({ quoted, ...plan }) => {
  expect(handleGetSelectedPremium({ ...plan, hasInstallment: true })).toEqual(quoted);
  expect(handleGetSelectedPremium(plan)).toBeUndefined();
});

test('only a plan without a price of its own takes the cheapest way to pay', () => {
  const plan = { hasInstallment: true, premiumPrices: [monthly, premium(1, 1000)] };
  const cheapest = { amount: 1000, currency: 'IDR' };
  expect(handleGetDisplayedPrice({ ...plan, price: { amount: '0' } })).toEqual(cheapest);
  expect(handleGetDisplayedPrice({ ...plan, price: { amount: 5 } })).toBeUndefined();
  expect(handleGetDisplayedPrice({ ...plan, hasInstallment: false })).toBeUndefined();
  expect(handleGetDisplayedPrice({ hasInstallment: true })).toBeUndefined();
});
