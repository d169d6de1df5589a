import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { CxRoot } from '@/cx/root/CxRoot';
import { cxScreenMap } from '@/cx/root/cxScreenMap';
import { ROUTE_HELPCENTER_ARTICLE_DETAIL } from '@/cx/shared/cxConstants';
import { queryClient } from '@/shared/queries/queryClient';

Object.assign(cxScreenMap, { [ROUTE_HELPCENTER_ARTICLE_DETAIL]: () => <View testID="article" /> });

let sent: ReturnType<typeof answerFromSamples>;
const readSearches = () =>
  sent.filter(({ path }) => path.endsWith('/search')).map(({ body }) => body.query);

async function openSearch(exceptions = {}) {
  sent = answerFromSamples('', exceptions);
  render(<CxRoot rootTag={1} deepLink="quorvanta://help/search?source=home" />);
  await screen.findByText('bank transfer');
}

const type = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Type your search'), text);

/** The events since the last time. */
async function readEvents() {
  await act(async () => {});
  return host.events.splice(0).flatMap((event): Record<string, unknown>[] => {
    if (event.kind === 'segment') return [{ table: event.table, ...event.properties }];
    const isSearch = event.kind === 'event' && event.name === 'cx.helpcenterSearch';
    return isSearch ? [event.properties] : [];
  });
}

afterEach(() => queryClient.clear());

test('a word that is typed letter by letter is searched once', async () => {
  await openSearch();
  expect(await readEvents()).toMatchObject([
    {
      eventSource: 'LOAD_SEARCH_RESULT_PAGE',
      entryPoint: 'home',
      articleList: expect.stringMatching(/^TOP_KEYWORD_refund \| .*bank transfer \| $/),
    },
  ]);
  type('re');
  screen.getByText('bank transfer');
  for (const text of ['ref', 'refu', 'refund']) type(text);
  expect(screen.queryByText('bank transfer')).toBeNull();
  await screen.findByText('How do I cancel a room?');
  expect(readSearches()).toEqual(['refund']);
  expect((await readEvents()).map(({ eventSource }) => eventSource)).toEqual([
    'LOAD_SEARCH_RESULT_PAGE',
    'FILL_KEYWORD',
  ]);

  type('');
  screen.getByText('bank transfer');
  expect(await readEvents()).toMatchObject([{ eventSource: 'CLEAR_KEYWORD', keyword: 'refund' }]);
});

test('a popular keyword, a category and a result', async () => {
  await openSearch();
  await readEvents();
  fireEvent.press(screen.getByText('refund'));
  await screen.findByText('How do I cancel a room?');
  expect((await readEvents()).map(({ table, eventSource }) => eventSource ?? table)).toEqual([
    'cx.helpCenter.Search',
    'CLICK_POPULAR_KEYWORD',
    'LOAD_SEARCH_RESULT_PAGE',
    'FILL_KEYWORD',
  ]);

  fireEvent.press(screen.getByText('Hotels'));
  expect(screen.queryByText('My flight was cancelled')).toBeNull();
  expect(await readEvents()).toMatchObject([{ cateoryClicked: 'Hotels', activeCategory: 'all' }]);

  fireEvent.press(screen.getByText('How do I cancel a room?'));
  screen.getByTestId('article');
  expect(await readEvents()).toMatchObject([
    { table: 'cx.helpCenter.Search_Result', chosenResult: 'How do I cancel a room?' },
    { rank: '7-8||1-2', activeCategory: 'Hotels' },
  ]);
});

test('a search tells what it found, and who finds nothing what was searched for', async () => {
  await openSearch();
  type('refund');
  await screen.findByText(/^Articles found: [1-9]/);
  type('submarine');
  expect(screen.queryByText(/^Articles found/)).toBeNull();
  // Seen and heard.
  expect(await screen.findAllByText(/“submarine”/)).toHaveLength(2);
});

test('a search that failed can be tried again', async () => {
  const exceptions: Record<string, number | undefined> = { '/search': 400 };
  await openSearch(exceptions);
  type('refund');
  const retry = await screen.findByText('Try Again');
  exceptions['/search'] = undefined;
  fireEvent.press(retry);
  await screen.findByText('How do I cancel a room?');
});

test('a result or a category without a name doesn’t take the others away', async () => {
  const slug = 'flight+refunds+refund+money+when';
  await openSearch({
    '/search': {
      articles: [{ slug }, { slug, title: 'When will it come?' }],
      categories: [{ count: 2 }, { title: 'Flights', count: 1 }],
    },
  });
  type('money');
  await screen.findByText('When will it come?');
  screen.getByText('Flights');
});
