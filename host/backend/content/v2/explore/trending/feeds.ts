/*
 * Answers posts with the most reactions first, narrowed to the places asked for.
 */
import { sample } from '@host/sample';
import type { ExploreFeedResponse } from '@/mono/explore/exploreFeedApi';
import { continueList, explorePosts } from '../../../explorePosts';

interface TrendingFeed {
  data: { cursor: string | null; filters: string[] };
  answer: ExploreFeedResponse;
}

/**
 * Sorted once into a copy, when the module loads, so other feeds keep their own order. A post
 * without reactions counts as 0.
 */
const mostLoved = explorePosts.toSorted(
  (one, other) => Number(other.reaction?.count ?? 0) - Number(one.reaction?.count ?? 0),
);

export default sample<TrendingFeed>(({ data: { cursor, filters } }) => {
  // The filters are names of places, and none means all. Filtering keeps the order by reactions.
  const posts = mostLoved.filter(({ place }) => filters.length === 0 || filters.includes(place));
  const { items, ...page } = continueList(posts, cursor);
  return { trendingItems: items, ...page };
});
