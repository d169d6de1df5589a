/*
 * Runs the hook against a list of prepared answers and checks both the content it ends with and
 * the requests it sent. The answers are used up in the order of the requests, so each test lists
 * them in the order in which it causes them. `open` renders the hook and lets the first page
 * settle; the tests then call the returned functions inside `act` and compare the page numbers,
 * filters and items.
 */
import { answerRequests } from '@host/testing/backend';
import { act, renderHook } from '@testing-library/react-native';
import type { MerchandisingContentOptions } from './MerchandisingLoader';
import { useMerchandisingContent } from './useMerchandisingContent';

/**
 * Two filters make the first one, "bali", the key under which the items that come with the page
 * are counted. The single filter of `flights` doesn't count, so its items go under null.
 */
const filters = [{ value: 'bali' }, { value: 'tokyo' }];
const hotels = { sectionId: 7, filters, items: [{ id: 'ubud', filter: ['bali'] }] };
const flights = { sectionId: 'flights', filters: [{ value: 'all' }], items: [{ id: 'jakarta' }] };
const page = { sections: [hotels, flights], requestId: 'r1' };
const answer = (data: object) => ({ status: 200, data });
const failure = { status: 500 };

async function open(options: MerchandisingContentOptions = {}) {
  const { result } = renderHook(() => useMerchandisingContent(options));
  // The empty act lets the request of the mount effect and its answer go through before the test
  // looks at the result.
  await act(async () => {});
  return result;
}

test('each section gets the items that its widget asks for, and no request is sent twice', async () => {
  const sent = answerRequests(
    answer(page),
    answer({ items: [{ id: 'shinjuku', filter: ['tokyo'] }] }),
    failure,
    answer({ items: [{ id: 'medan' }], endOfItems: true }),
  );
  const result = await open({
    storefront: 'PROMOTION',
    pageName: 'sale',
    itemsPerPage: 5,
    params: { activeCurrencyId: 'THB' },
  });
  // Kept to show below that loading items for one section leaves the record of the other as it is.
  const untouched = result.current[0].sections[1];
  const [, , loadNextItem, loadItemsWithFilter] = result.current;
  const idsOf = (place: number) => result.current[0].sections[place].items?.map(({ id }) => id);
  const isLoading = () => result.current[0].sections[1].isLoadingNextItems;

  await act(async () => {
    // The ids 7 and "7" give the same key, so the second call gets the promise of the first, and
    // one answer serves both.
    await Promise.all([loadItemsWithFilter('tokyo', 1, 7), loadItemsWithFilter('tokyo', 1, '7')]);
  });
  expect(idsOf(0)).toEqual(['ubud', 'shinjuku']);
  expect(result.current[0].sections[1]).toBe(untouched);

  // The three rounds are a failure, the last page, and a call after the end. The failure isn't
  // counted, so the second round asks for page 2 again; `endOfItems` then keeps the third from
  // sending anything.
  for (const expected of [['jakarta'], ['jakarta', 'medan'], ['jakarta', 'medan']]) {
    let request: Promise<void> | undefined;
    await act(async () => {
      // The promise is kept so that a second act can wait for it, with the state updates that
      // follow the answer.
      request = loadNextItem('flights', null);
    });
    await act(() => request);
    expect([idsOf(1), isLoading()]).toEqual([expected, false]);
  }

  // The caller's currency replaces the user's own, while the empty coordinates are filled in.
  const params = { activeCurrencyId: 'THB', currentLongitude: null, currentLatitude: null };
  const asked = { storefront: 'PROMOTION', pageName: 'sale', params };
  const nextFlights = {
    ...asked,
    sectionId: 'flights',
    sectionFilter: null,
    pagination: { itemsPerPage: 5, page: 2 },
  };
  // Four requests in all: one for the page, one for both calls with "tokyo", and two equal ones
  // for the flights, as the first of those failed.
  expect(sent.map(({ body }) => (body as { data: object }).data)).toEqual([
    { ...asked, pagination: {} },
    { ...asked, sectionId: 7, sectionFilter: 'tokyo', pagination: { itemsPerPage: 5, page: 1 } },
    nextFlights,
    nextFlights,
  ]);
  expect(sent[3].url).toBe(
    'https://merchandising.api.quorvanta.com/en-id/v2/merchandising/section/content',
  );
  expect(sent[3].headers['mch-api-version']).toBe('2.0.0');
});

test('the second page follows the first, also where that was asked for again', async () => {
  const sent = answerRequests(answer(page), answer({ items: [{ id: 'kuta' }] }), answer({}));
  const [, , loadNextItem, loadItemsWithFilter] = (await open()).current;
  // The page had already counted "bali" as 1. Asking for page 1 again must set the count to 1 and
  // not raise it to 2, or the next request would skip to page 3.
  await act(() => loadItemsWithFilter('bali', 1, 7));
  await act(() => loadNextItem(7, 'bali'));
  expect(sent.at(-1)?.body).toMatchObject({ data: { pagination: { page: 2 } } });
});

test('a filter whose items came with the page goes on from its first page', async () => {
  // The "tokyo" item came along with the page, but no page of that filter did. It is counted as 0,
  // so the two calls ask for pages 1 and 2.
  const items = [...hotels.items, { id: 'shinjuku', filter: ['tokyo'] }];
  const sent = answerRequests(
    answer({ sections: [{ ...hotels, items }] }),
    answer({ items: [{ id: 'ueno', filter: ['tokyo'] }] }),
    answer({}),
  );
  const [, , loadNextItem] = (await open()).current;
  await act(() => loadNextItem(7, 'tokyo'));
  await act(() => loadNextItem(7, 'tokyo'));
  expect(sent.slice(1).map(({ body }) => body)).toMatchObject(
    [1, 2].map((page) => ({ data: { sectionFilter: 'tokyo', pagination: { page } } })),
  );
});

const initialSections = [hotels];

// An empty list of sections counts as loaded, a missing one as an error. Sections held from the
// start survive a failure and come before the new ones: 1 held and 2 fetched make 3. Where no
// request is expected, the reply is a failure, which would show in the state if one were sent.
test.each`
  what                           | options                         | reply                       | state       | count | requests
  ${'a page'}                    | ${{}}                           | ${answer(page)}             | ${'loaded'} | ${2}  | ${1}
  ${'a page without offers'}     | ${{}}                           | ${answer({ sections: [] })} | ${'loaded'} | ${0}  | ${1}
  ${'no page'}                   | ${{}}                           | ${answer({})}               | ${'error'}  | ${0}  | ${1}
  ${'a refusal'}                 | ${{}}                           | ${failure}                  | ${'error'}  | ${0}  | ${1}
  ${'no connection'}             | ${{ initialSections, page: 1 }} | ${'no connection'}          | ${'error'}  | ${1}  | ${1}
  ${'the beginning of a page'}   | ${{ initialSections, page: 2 }} | ${failure}                  | ${'loaded'} | ${1}  | ${0}
  ${'the page before'}           | ${{ initialSections, page: 1 }} | ${answer(page)}             | ${'loaded'} | ${3}  | ${1}
  ${'an answer that is at hand'} | ${{ data: page }}               | ${failure}                  | ${'loaded'} | ${2}  | ${0}
`(
  '$what leaves it $state with $count sections',
  async ({ options, reply, state, count, requests }) => {
    const sent = answerRequests(reply);
    const [content] = (await open(options)).current;
    expect(content).toMatchObject({ state, isFirstFetch: false });
    expect([content.sections.length, sent.length]).toEqual([count, requests]);
  },
);
