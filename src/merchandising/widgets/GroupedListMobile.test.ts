import { arrangeInColumns } from './arrangeInColumns';
import { columnAfter } from './useColumnSwipe';

const items = (count: number, groups = '') =>
  Array.from({ length: count }, (_, id) => ({ id, attributes: { groupId: groups[id] } }));

const numbers = (...given: Parameters<typeof arrangeInColumns>) =>
  arrangeInColumns(...given).map((row) => row.map((cell) => cell?.number));

test('entries run down one column after the other, or each group has its own', () => {
  expect(numbers('list', items(7))).toEqual([
    [1, 4, 7],
    [2, 5],
    [3, 6],
  ]);
  expect(numbers('LIST', items(12))).toEqual([
    [1, 6, 11],
    [2, 7, 12],
    [3, 8],
    [4, 9],
    [5, 10],
  ]);
  expect(numbers('CATEGORICAL', items(5, 'abaca'))).toEqual([
    [1, 2, 4],
    [3, undefined, undefined],
    [5, undefined, undefined],
  ]);
  expect(() => numbers('GRID', [])).toThrow('Invalid list style GRID');
});

test.each`
  column | distance | next
  ${0}   | ${-80}   | ${0}
  ${0}   | ${-100}  | ${1}
  ${0}   | ${-200}  | ${1}
  ${0}   | ${-560}  | ${2}
  ${2}   | ${100}   | ${1}
  ${0}   | ${300}   | ${0}
  ${2}   | ${-300}  | ${2}
`('a swipe by $distance leads from column $column to $next', ({ column, distance, next }) => {
  expect(columnAfter(column, distance, { width: 360, count: 3 })).toBe(next);
});
