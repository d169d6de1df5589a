import { setLanguage } from '@/localisation/i18nFacade';
import { dateUtils } from './dateUtils';

const { formatDate, parseToDate, addDays, addYears, subDays } = dateUtils;
const date = new Date(2027, 2, 5, 15, 7);

test.each`
  pattern                | language     | text
  ${'dd-MM-yyyy'}        | ${undefined} | ${'05-03-2027'}
  ${'yyyy-MM-dd'}        | ${undefined} | ${'2027-03-05'}
  ${'yyyy-MM-dd HH:mm'}  | ${undefined} | ${'2027-03-05 15:07'}
  ${'yyyy-MM-dd hh:mm'}  | ${undefined} | ${'2027-03-05 03:07'}
  ${'d MMM yyyy, HH:mm'} | ${undefined} | ${'5 Mar 2027, 15:07'}
  ${'iiii, d MMM yyyy'}  | ${undefined} | ${'Friday, 5 Mar 2027'}
  ${'iii, d MMM yyyy'}   | ${'id'}      | ${'Jum, 5 Mar 2027'}
  ${'dd MMMM yyyy'}      | ${'th'}      | ${'05 มีนาคม 2027'}
  ${'x'}                 | ${undefined} | ${String(date.getTime())}
`('$pattern in $language gives $text', ({ pattern, language, text }) => {
  expect(formatDate(date, pattern, language)).toBe(text);
  expect(formatDate(date.getTime(), pattern, language)).toBe(text);
});

test('a date that the backend has left out or broken is written as nothing', () => {
  expect(formatDate(parseToDate(''), 'd MMM yyyy, HH:mm')).toBe('');
});

test('without a language dates are written in that of the texts', () => {
  setLanguage('id');
  expect(formatDate(date, 'd MMMM')).toBe('5 Maret');
  setLanguage('en');
});

test.each([
  ['a year less a day', subDays(addYears(date, 1), 1), new Date(2028, 2, 4, 15, 7)],
  ['a year after a leap day', addYears(new Date(2028, 1, 29), 1), new Date(2029, 1, 28)],
  ['30 days over a month’s end', addDays(date, 30), new Date(2027, 3, 4, 15, 7)],
  ['a day’s key', parseToDate('2027-03-05'), new Date(2027, 2, 5)],
])('%s', (_case, result, expected) => {
  expect(result).toEqual(expected);
});

test('differences count whole periods, or the changes of the calendar', () => {
  const evening = new Date(2027, 0, 1, 23);
  const night = new Date(2027, 0, 2, 0, 30);
  expect(dateUtils.differenceInCalendarDays(night, evening)).toBe(1);
  expect(dateUtils.differenceInDays(night, evening)).toBe(0);
  expect(dateUtils.differenceInCalendarMonths(evening, date)).toBe(-2);
  const birth = new Date(2000, 11, 10);
  expect(dateUtils.differenceInYears(new Date(2026, 11, 9), birth)).toBe(25);
  expect(dateUtils.differenceInYears(new Date(2026, 11, 10), birth)).toBe(26);
});

test('comparisons', () => {
  expect(dateUtils.isWithinInterval(date, date, addDays(date, 1))).toBe(true);
  expect(dateUtils.isWithinInterval(date, subDays(date, 1), date)).toBe(true);
  expect(dateUtils.isSameDay(date, new Date(2027, 2, 5))).toBe(true);
  expect(dateUtils.isSameDay(date, undefined)).toBe(false);
  expect(dateUtils.isSameMinute(date, date.getTime() + 59_000)).toBe(true);
});
