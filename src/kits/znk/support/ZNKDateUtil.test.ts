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

test('today ends at midnight', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59) });
  expect(isToday(new Date(2024, 2, 5))).toBe(true);
  expect(isToday(new Date(2024, 2, 6))).toBe(false);
  jest.useRealTimers();
});
