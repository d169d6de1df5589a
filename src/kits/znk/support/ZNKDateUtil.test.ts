import { ZNKDateUtil } from './ZNKDateUtil';

const { dateToString, isToday } = ZNKDateUtil;

test.each`
  pattern                  | locale       | text
  ${'d MMMM yyyy'}         | ${undefined} | ${'5 March 2024'}
  ${'d MMMM yyyy'}         | ${'th'}      | ${'5 มีนาคม 2024'}
  ${'d MMMM yyyy'}         | ${'ja'}      | ${'2024年3月5日'}
  ${'MMMM yyyy'}           | ${'id'}      | ${'Maret 2024'}
  ${'iii'}                 | ${'en_ID'}   | ${'Tue'}
  ${'MMMM'}                | ${'in/ID'}   | ${'March'}
  ${'p'}                   | ${'en'}      | ${'12:07 AM'}
  ${'yyyy-MM-dd hh:mm:ss'} | ${undefined} | ${'2024-03-05 12:07:09'}
`('$pattern in $locale gives $text', ({ pattern, locale, text }) => {
  expect(dateToString(new Date(2024, 2, 5, 0, 7, 9), pattern, { locale })).toBe(text);
});

test('a formatter that takes the phone to be elsewhere still names the day of the date', () => {
  const { DateTimeFormat } = Intl;
  const elsewhere = (locale?: string, format?: Intl.DateTimeFormatOptions) =>
    new DateTimeFormat(locale, { timeZone: 'Pacific/Pago_Pago', ...format });
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(elsewhere as typeof DateTimeFormat);
  const midnight = new Date(1975, 2, 1);
  // Formatters are kept: no other test may use these locales.
  expect(dateToString(midnight, 'iii, d MMMM yyyy', { locale: 'en-GB' })).toBe('Sat, 1 March 1975');
  expect(dateToString(midnight, 'd MMMM yyyy', { locale: 'ja-JP' })).toBe('1975年3月1日');
  jest.restoreAllMocks();
});

test('today ends at midnight', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59) });
  expect(isToday(new Date(2024, 2, 5))).toBe(true);
  expect(isToday(new Date(2024, 2, 6))).toBe(false);
  jest.useRealTimers();
});
