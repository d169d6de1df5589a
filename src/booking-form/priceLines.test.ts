import { stdBookingReducer } from '@/shared/store/stdBookingReducer';
import { getPriceLines } from './priceLines';

const line = (group: string, amount: number | string, currency = 'IDR') => ({
  group,
  label: group,
  amount: { currencyValue: { amount, currency } },
});

test.each`
  lines                                                                        | addOn                   | amount | currency | label
  ${[line('DEFAULT', 500), line('DISCOUNT', -100), line('TOTAL', 450)]}        | ${undefined}            | ${400} | ${'IDR'} | ${'TOTAL'}
  ${[line('DEFAULT', '99.9'), line('DEFAULT', 30), line('TOTAL', 130, 'SGD')]} | ${line('DEFAULT', '5')} | ${134} | ${'SGD'} | ${'TOTAL'}
  ${[line('DEFAULT', 100), { group: 'DEFAULT' }]}                              | ${undefined}            | ${100} | ${''}    | ${''}
  ${[line('TOTAL', 450)]}                                                      | ${undefined}            | ${0}   | ${'IDR'} | ${'TOTAL'}
  ${undefined}                                                                 | ${undefined}            | ${0}   | ${''}    | ${''}
`(
  '$lines.length lines and the add-on $addOn come to $amount',
  ({ lines, addOn, label, ...value }) => {
    const data = { ...stdBookingReducer(), bookingPrice: { VISA: addOn, INSURANCE: undefined } };
    const { rows, total } = getPriceLines({ generalResponse: { pricingDisplays: lines } }, data);
    expect(total).toEqual({ label, currencyValue: value });
    expect(rows.map(({ group }) => group)).not.toContain('TOTAL');
  },
);
