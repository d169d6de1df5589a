import { filterData } from './filterData';
import { highlightIndex } from './highlightIndex';

test.each`
  text          | keyword    | found
  ${'Jakarta'}  | ${'KART'}  | ${{ startIndex: 2, endIndex: 5 }}
  ${'Jakarta'}  | ${'a'}     | ${{ startIndex: 1, endIndex: 1 }}
  ${'St. (A.'}  | ${'. (a.'} | ${{ startIndex: 2, endIndex: 6 }}
  ${'İzmir'}    | ${'Z'}     | ${{ startIndex: 1, endIndex: 1 }}
  ${'abc'}      | ${'a.c'}   | ${{ startIndex: -1, endIndex: -2 }}
  ${'back\\up'} | ${'\\U'}   | ${{ startIndex: 4, endIndex: 5 }}
`('"$keyword" in "$text" is found at $found', ({ text, keyword, found }) => {
  expect(highlightIndex(text, keyword)).toEqual(found);
  const suggestion = { picker: { primaryText: text } };
  expect(filterData([suggestion], keyword)).toEqual(found.startIndex < 0 ? [] : [suggestion]);
});

test('without a keyword nothing is highlighted and every suggestion stays that can be shown', () => {
  expect(highlightIndex('Jakarta', '')).toEqual({ startIndex: -1, endIndex: -2 });
  const shown = { picker: { primaryText: 'Jakarta' } };
  expect(filterData([{ value: 1 }, shown, { picker: { secondaryText: 'Java' } }])).toEqual([shown]);
});
