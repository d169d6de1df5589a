import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';
import { createQueryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { fetchExploreFeedItemApi } from '../exploreFeedApi';
import { ExploreFeedTracker } from '../exploreFeedTracking';
import { useExploreFeed } from '../useExploreFeed';
import * as itemView from './ExploreFeedItemView';
import { ExploreFeedList } from './ExploreFeedList';

/** Everything lies in view, one upon the other. */
const getBoundingClientRect = () => ({ left: 0, top: 0, width: 100, height: 100 });
for (const { prototype } of [View, ScrollView]) Object.assign(prototype, { getBoundingClientRect });

const client = createQueryClient();

let loadMore: () => void;
function Feed() {
  const feed = useExploreFeed({ fetchFeed: fetchExploreFeedItemApi, itemKey: 'feedItems' });
  loadMore = feed.fetchNextPage;
  return <ExploreFeedList feed={feed} isLoggedIn />;
}

/** The posts that events of this kind tell of, and those around them. */
const postsIn = (action: string) =>
  host.events.flatMap((record) => {
    if (record.kind !== 'event' || record.properties.eventAction !== action) return [];
    const { content, impressions = '[]' } = record.properties as Record<string, string>;
    const posts: { contentId: string; contentPosition: number }[] = JSON.parse(content);
    const positions = posts.map(({ contentPosition }) => contentPosition);
    return { positions, impressions: JSON.parse(impressions) as string[] };
  });

async function open() {
  Object.assign(host.modules.VideoPlayerModule, { playRepeat() {}, stop() {} });
  render(
    <Provider store={createAppStore()}>
      <QueryClientProvider client={client}>
        <Feed />
      </QueryClientProvider>
    </Provider>,
  );
  await settleQueries(client);
}

afterEach(() => jest.useRealTimers());

test('posts are reported when they are seen, and open once, with their visit', async () => {
  const sent = answerFromSamples();
  jest.useFakeTimers({ advanceTimers: true });
  await open();
  act(() => jest.advanceTimersByTime(1000));
  const [seen, ...others] = postsIn('EXPLORE_FEED_CONTENT_SEEN');
  expect(others).toEqual([]);
  expect(seen.positions).toHaveLength(20);

  const card = screen.getByRole('button', { name: /^Five warungs/ });
  fireEvent.press(card);
  fireEvent.press(card);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([
    [
      `quorvanta://user/post/88403?external_VisitId=${ExploreFeedTracker.getVisitId()}&section=explore-feed-feed`,
    ],
  ]);
  const around = { positions: [1], impressions: ['88410', '88396', '88389', '88382'] };
  expect(postsIn('EXPLORE_FEED_CONTENT_CLICKED')).toEqual([around]);

  const reports = () => sent.filter(({ path }) => path === '/v2/explore/tracking');
  expect(reports()).toEqual([]);
  await act(async () => jest.advanceTimersByTime(2000));
  expect(reports()).toMatchObject([{ body: { itemId: '88403', impressions: around.impressions } }]);
});

test('another page draws none of the posts above it again', async () => {
  answerFromSamples();
  const draw = jest.spyOn(itemView, 'ExploreFeedItemView');
  const takeDrawn = () => draw.mock.calls.splice(0).map(([{ item }]) => item.uniqueId);
  await open();
  const above = takeDrawn();
  act(() => loadMore());
  await settleQueries(client);
  const drawn = takeDrawn();
  expect(new Set(drawn).size).toBe(20);
  expect(drawn.filter((post) => above.includes(post))).toEqual([]);
});
