/*
 * Gives a root one fixed post, writes down its presses and lets two buttons start and stop its
 * video. Presses come back through the listener, while the buttons call the root by its tag, so
 * both are set up after `run` has given it.
 */
import type { ExploreFeedItem } from '@/mono/explore/exploreItems';
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

const post: ExploreFeedItem = {
  id: '88396',
  title: 'Morning prayer, one minute without words',
  deeplink: 'quorvanta://user/post/88396',
  media: {
    type: 'VIDEO',
    url: '/host/pictures/temple.webm',
    thumbnail: '/host/pictures/temple.jpg',
  },
  mediaRatio: '3:4',
  author: { name: 'minhanh.travels', image: '/host/pictures/lanterns.jpg' },
  reaction: { count: 214 },
};

/** A page of the application that lays out posts of the feed by itself, and starts their videos. */
export function showFeedCard({ element, props, run, messages }: AppScreen): number {
  const { place, status, play, stop } = fillScreen(
    element,
    'Your trip to Kyoto',
    `<main>
      <h1>What others saw there</h1>
      <div class="place" style="width: calc(50% - 8px); margin: 16px 0"></div>
      <p class="status" role="status">The post wasn’t pressed yet.</p>
    </main>
    <footer style="display: flex; gap: 8px">
      <button class="next play">Play</button>
      <button class="next stop">Stop</button>
    </footer>`,
    'place',
    'status',
    'play',
    'stop',
  );
  // Any value but "ios" counts as Android, and so does an address without `os`.
  const isAndroid = new URLSearchParams(location.search).get('os') !== 'ios';
  // Android gets the post as a JSON text, an iPhone as the record itself. An `item` among the
  // launch properties replaces either, since they are spread last.
  const item = isAndroid ? JSON.stringify(post) : post;
  const tag = run('ZNKExploreFeedMasonryItem', { item, ...props }, place);
  messages.listen(tag, ({ componentId, interactionType }) => {
    if (interactionType === 'onItemPressed')
      status.textContent = `Post ${componentId} was pressed.`;
  });
  play.onclick = () => messages.call(tag, 'playVideo');
  stop.onclick = () => messages.call(tag, 'stopVideo');
  return tag;
}
