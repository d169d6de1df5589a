/*
 * Answers the trending sections six at a time. The cursor is the index of the first section of the
 * next page, written as text.
 */
import { sample } from '@host/sample';
import type { DiscoveryListResponse } from '@/mono/explore/exploreDiscoveryApi';
import { listSections } from '../../../exploreTopics';

interface DiscoveryList {
  data: { cursor: string | null };
  answer: DiscoveryListResponse;
}

const PAGE_SIZE = 6;

export default sample<DiscoveryList>(({ data: { cursor } }) => {
  const start = Number(cursor ?? 0);
  const sections = listSections();
  // With 14 sections, for example, the pages start at 0, 6 and 12. The last one ends at 18, which
  // is not below 14, so its next cursor is null.
  const end = start + PAGE_SIZE;
  return {
    title: 'Trends Now',
    updatedTime: Date.now(),
    merchandising: { storefront: 'explore', pageName: 'explore-discovery' },
    trendingItems: sections.slice(start, end),
    nextCursor: end < sections.length ? `${end}` : null,
  };
});
