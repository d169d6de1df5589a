import {
  dateToSpecificDate,
  getSalutationText,
  removeNullProperties,
  specificDateToDate,
  type YearMonthDay,
  yearMonthDayToDate,
} from './bookingFormUtils';
import { flatListKeyExtractor } from './flatListKeyExtractor';

test('a date keeps its local day, hour and minute on the way to a service and back', () => {
  const record = dateToSpecificDate(new Date(2021, 2, 5, 14, 7, 33));
  expect(record).toEqual({
    monthDayYear: { year: 2021, month: 3, day: 5 },
    hourMinute: { hour: 14, minute: 7 },
  });
  expect(specificDateToDate(record)).toEqual(new Date(2021, 2, 5, 14, 7, 0));
  expect(yearMonthDayToDate({ year: 2024, month: 2, day: 30 })).toEqual(new Date(2024, 2, 1));
  expect(yearMonthDayToDate(undefined)).toBeUndefined();
  expect(yearMonthDayToDate({ year: 2024, month: 2 } as YearMonthDay)).toBeUndefined();
});

test('a salutation that nobody knows has no text', () => {
  expect(getSalutationText('MISS')).toBe('Ms.');
  expect(getSalutationText('constructor')).toBe('');
});

test('only what is null is left out of a description', () => {
  const description = { a: null, b: 0, c: { d: null }, e: [1, null, { f: null }], g: '' };
  expect(removeNullProperties(description)).toEqual({ b: 0, c: {}, e: [1, {}], g: '' });
});

test('a row without an id is known by its place', () => {
  expect(flatListKeyExtractor({ id: 0 }, 4)).toBe('key_4');
  expect(flatListKeyExtractor({ id: 'abc' }, 4)).toBe('key_abc');
});
