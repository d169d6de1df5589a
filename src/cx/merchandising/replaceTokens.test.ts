import { replaceTokens } from './replaceTokens';

test.each`
  text                    | values                      | shown
  ${'Booking $bookingId'} | ${{ bookingId: 'B1' }}      | ${'Booking B1'}
  ${'Booking $bookingId'} | ${{ bookingId: null }}      | ${'Booking $bookingId'}
  ${'$id, $idType'}       | ${{ id: 7 }}                | ${'7, 7Type'}
  ${'$idType, $id'}       | ${{ id: 7, idType: 'X' }}   | ${'X, 7'}
  ${'$id, $idType'}       | ${{ id: 7, idType: 'X' }}   | ${'7, 7Type'}
  ${'Dear $name'}         | ${{ name: '"A\\n" $& $$' }} | ${'Dear "A\\n" $& $$'}
  ${'$constructor'}       | ${{}}                       | ${'$constructor'}
`('$text with $values reads $shown', ({ text, values, shown }) => {
  const sections = (title: string) => [{ items: [{ attributes: { title } }] }];
  expect(replaceTokens(sections(text), values)).toEqual(sections(shown));
});
