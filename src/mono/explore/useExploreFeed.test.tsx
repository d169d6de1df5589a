import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { createQueryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import {
  type ExploreFeedResponse,
  fetchExploreFeedFollowingApi,
  fetchExploreFeedItemApi,
  fetchExploreFeedTrendingApi,
} from './exploreFeedApi';
import { EXPLORE_FEED_PERSIST_STATE, exploreFeedReducer } from './exploreFeedReducer';
import type { TopicFilter } from './exploreItems';
import { useExploreFeed } from './useExploreFeed';

const beaches = { value: 'beaches', label: 'Beaches', position: 0 };
const food = { value: 'food', label: 'Food', position: 1 };

const createFeedStore = (kept?: object) =>
  createAppStore({
    reducers: { [EXPLORE_FEED_PERSIST_STATE]: exploreFeedReducer },
    initialState: kept && { [EXPLORE_FEED_PERSIST_STATE]: kept },
  });

function openFeed(
  options: Omit<Parameters<typeof useExploreFeed>[0], 'topics'>,
  topics: TopicFilter[] = [],
  store = createFeedStore(),
) {
  const client = createQueryClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </Provider>
  );
  const feed = renderHook(
    (chosen: TopicFilter[]) => useExploreFeed({ ...options, topics: chosen }),
    {
      initialProps: topics,
      wrapper,
    },
  );
  return { ...feed, settle: () => settleQueries(client) };
}

const forYou = { fetchFeed: fetchExploreFeedItemApi, itemKey: 'feedItems' } as const;

test('a feed comes page by page, and what was seen first is kept for the next time', async () => {
  answerFromSamples();
  const { result, settle, rerender } = openFeed({ ...forYou, cacheName: 'forYouCache' });
  expect(result.current.isInitialLoading).toBe(true);
  await settle();
  act(() => result.current.fetchNextPage());
  await settle();
  const { listByPage, list, cursor } = result.current;
  expect([listByPage.map(({ items }) => items.length), cursor]).toEqual([[20, 20], '40']);
  expect(new Set(list.map(({ uniqueId }) => uniqueId)).size).toBe(40);
  expect(list[0]).toMatchObject({ recommendationId: 'reco-44-0' });

  rerender([food]);
  const kept = result.current.feedItemsPage;
  expect(kept.map(({ items }) => items)).toEqual([list.slice(0, 8)]);
  expect(result.current).toMatchObject({ isLoading: true, isInitialLoading: false });
  expect(result.current.pageData).toBeDefined();
  await settle();
  expect(result.current.feedItemsPage).not.toBe(kept);
});

test('what is kept of a feed, and whom it recommends, is shown to nobody else', async () => {
  let customer = '';
  host.modules.QVNUserProvider.getUserProfileIdAsync = async () => customer;
  const logIn = (next: string) =>
    act(async () => {
      customer = next;
      host.emit('QVN_LOGIN_STATE_CHANGED');
    });
  // As an earlier version left it.
  const store = createFeedStore({
    followingCache: { listByPage: [{ pageId: '1', items: [{ id: 'somebody' }] }] },
  });
  let answer = () => {};
  const open = async () => {
    const asker = customer;
    const fetchFeed = () =>
      new Promise<ExploreFeedResponse>((resolve) => {
        const followingRecommendation = asker ? { recommendedUsers: [{ username: asker }] } : {};
        answer = () =>
          resolve({
            followingItems: [{ id: asker || 'guest' }],
            followingRecommendation,
            nextCursor: '1',
          });
      });
    const feed = openFeed(
      { fetchFeed, itemKey: 'followingItems', cacheName: 'followingCache' },
      [],
      store,
    );
    await act(async () => {});
    return feed;
  };
  const kept: string[] = [];
  for (const next of ['ayu', 'ayu', 'bima', '', 'ayu']) {
    customer = next;
    const { result, settle, unmount } = await open();
    kept.push(result.current.feedItemsPage[0]?.items[0].id ?? 'none');
    answer();
    // An answer may come when somebody has logged out already.
    if (next) await logIn('');
    await settle();
    expect(result.current.followingRecommendation).toEqual({});
    unmount();
  }
  expect(kept).toEqual(['none', 'ayu', 'none', 'none', 'guest']);
});

test('only somebody with a name is recommended', async () => {
  const recommendedUsers = [{ username: '' }, { username: 'hana' }];
  const fetchFeed = async () => ({
    nextCursor: '1',
    followingRecommendation: { recommendedUsers },
  });
  const { result, settle } = openFeed({ fetchFeed, itemKey: 'followingItems' });
  await settle();
  expect(result.current.followingRecommendation).toEqual({
    recommendedUsers: [{ username: 'hana' }],
  });
});

test('of two topics chosen quickly only the second one’s posts come', async () => {
  const answers: Record<string, () => void> = {};
  const { result, rerender, settle } = openFeed(
    {
      itemKey: 'feedItems',
      fetchFeed: ({ topics }) =>
        new Promise((resolve) => {
          const id = topics?.[0].value ?? '';
          answers[id] = () => resolve({ feedItems: [{ id }], nextCursor: '1' });
        }),
    },
    [beaches],
  );
  rerender([food]);
  answers.food();
  answers.beaches();
  await settle();
  expect(result.current.list.map(({ id }) => id)).toEqual(['food']);
});

test('a page that fails is told, and tried again only when the traveller wants it', async () => {
  const exceptions: Record<string, number> = {};
  const sent = answerFromSamples('', exceptions);
  const show = jest.spyOn(ZNKSnackbarContainer, 'show').mockImplementation();
  const { result, settle } = openFeed(forYou);
  await settle();
  exceptions['/feeds'] = 500;
  act(() => result.current.fetchNextPage());
  await settle();
  expect(show.mock.calls).toMatchObject([[{ message: 'Failed to fetch feeds' }]]);
  act(() => result.current.fetchNextPage());
  await settle();
  expect(sent).toHaveLength(2);
  expect(result.current).toMatchObject({ isFailedFetchFeeds: true, cursor: '20' });

  delete exceptions['/feeds'];
  act(() => result.current.retry());
  await settle();
  expect(result.current).toMatchObject({ isFailedFetchFeeds: false, cursor: '40' });

  exceptions['/feeds'] = 500;
  act(() => result.current.fetchNextPage());
  await settle();
  expect(result.current.isFailedFetchFeeds).toBe(true);
  act(() => void result.current.refetch());
  expect(result.current).toMatchObject({ isFailedFetchFeeds: false, listByPage: [] });
  await settle();
});

const place = { latitude: -6.2, longitude: 106.8 };

test.each([
  ['feeds', forYou, place, { ...place, topics: ['food'], recommendationId: null }],
  ['feeds', forYou, undefined, { topics: ['food'], recommendationId: null }],
  [
    'trending/feeds',
    { fetchFeed: fetchExploreFeedTrendingApi, itemKey: 'trendingItems' },
    { latitude: null, longitude: null },
    { topics: [food], filters: ['food'], recommendationId: null },
  ],
  [
    'following/feeds',
    { fetchFeed: fetchExploreFeedFollowingApi, itemKey: 'followingItems' },
    place,
    place,
  ],
] as const)('%s is asked for what it needs to know', async (path, feed, location, expected) => {
  Object.assign(host.modules.QVNDeviceInfo, { location });
  const sent = answerFromSamples();
  const { settle } = openFeed(feed, [food]);
  await settle();
  const [{ body, path: asked }] = sent;
  expect(asked).toBe(`/v2/explore/${path}`);
  expect(body).toEqual({ cursor: null, ...expected });
});
