import { createVisitId } from './createVisitId';

test.each([
  [0, '0'],
  [1, '1B'],
  [18, '8B5'],
  [54, '4C5'],
  [1000, '0BSS'],
])('the visit id of the time %d is %s', (time, id) => {
  expect(createVisitId(time)).toBe(id);
});
