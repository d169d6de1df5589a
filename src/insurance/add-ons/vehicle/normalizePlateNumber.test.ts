import { normalizePlateNumber } from './normalizePlateNumber';

test.each([
  ['123', '1234', '1234 '],
  ['1234 ', '1234a', '1234 a'],
  ['1234 ', '1234', '1234'],
  ['1234', '1234a', '1234 a'],
  ['1234 ', '1234 5', '1234 '],
  ['1234 ABC', '1234 ABCD', '1234 ABC'],
  [undefined, '12AB', '12 AB'],
  [undefined, 'B 1234 XY', '1234 XY'],
  [undefined, '1234', '1234'],
  ['1', 'B', ''],
])('a plate of %j that becomes %j reads %j', (held, text, plate) => {
  expect(normalizePlateNumber(text, held)).toBe(plate);
});
