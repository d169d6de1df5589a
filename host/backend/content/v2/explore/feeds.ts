/*
 * Answers the main feed of posts, narrowed to the topics asked for.
 */
import { sample } from '@host/sample';
import type { ExploreFeedResponse } from '@/mono/explore/exploreFeedApi';
import { continueList, explorePosts } from '../../explorePosts';

interface Feed {
  data: { cursor: string | null; topics: string[] };
  answer: ExploreFeedResponse;
}

export default sample<Feed>(({ data: { cursor, topics } }) => {
  // No topics means all posts. The cursor is applied to what the filter leaves, so it should come
  // back with the same topics that it was given for.
  const posts = explorePosts.filter(({ topic }) => topics.length === 0 || topics.includes(topic));
  const { items, ...page } = continueList(posts, cursor);
  return {
    feedItems: items,
    ...page,
    merchandising: { storefront: 'explore', pageName: 'explore-feed' },
  };
});
