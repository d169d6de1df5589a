import { constructPromoDate, formatPromoCardPrice } from './promoUtils';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 11, 10, 12) }));
afterEach(() => jest.useRealTimers());

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

test.each`
  start                    | end                      | label                         | ink
  ${() => inHours(-9)}     | ${undefined}             | ${'All time'}                 | ${'primary'}
  ${'soon'}                | ${'2024-12-28'}          | ${'All time'}                 | ${'primary'}
  ${() => inHours(36)}     | ${() => inHours(60)}     | ${'Starts in 2 days'}         | ${'positive'}
  ${() => inHours(-36)}    | ${() => inHours(12)}     | ${'Ends in 1 days'}           | ${'alert'}
  ${() => inHours(-36)}    | ${() => inHours(11)}     | ${'9 - 10 Dec 2024'}          | ${'primary'}
  ${() => inHours(84)}     | ${'2025-01-03T12:00:00'} | ${'14 Dec 2024 - 3 Jan 2025'} | ${'primary'}
  ${'2024-11-28T12:00:00'} | ${'2024-12-20T12:00:00'} | ${'28 Nov - 20 Dec 2024'}     | ${'primary'}
`('a promotion holds: $label', ({ start, end, label, ink }) => {
  const read = (time: unknown) => (typeof time === 'function' ? time() : time);
  expect(constructPromoDate(read(start), read(end), 'en')).toEqual({ label, ink });
});

test.each`
  language | end             | label
  ${'th'}  | ${'2024-12-28'} | ${'3 - 28 ธ.ค. 2024'}
  ${'ja'}  | ${'2024-12-28'} | ${'2024年12月3日 - 12月28日'}
  ${'ko'}  | ${'2025-01-20'} | ${'2024년 12월 3일 - 2025년 1월 20일'}
`('a period in $language: $label', ({ language, end, label }) => {
  expect(constructPromoDate('2024-12-03T12:00', `${end}T12:00`, language).label).toBe(label);
});

test.each([
  [null, ''],
  [undefined, 'No min. transaction'],
  [{ value: 0, currency: 'IDR' }, 'No min. transaction'],
  [{ value: '0', currency: 'IDR' }, 'No min. transaction'],
  [{ value: 500_000, currency: 'IDR' }, 'Rp\u00a0500.000'],
])('a smallest purchase of %j', (minimum, text) => {
  expect(formatPromoCardPrice(minimum)).toBe(text);
});
