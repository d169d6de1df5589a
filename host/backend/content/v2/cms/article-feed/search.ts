/*
 * Answers a search with one page of matching articles and with the destinations that match the
 * same keyword.
 */
import { pageOf, sample } from '@host/sample';
import type { SearchResult } from '@/user/explore/article/articleFeed';
import type { SavedItems } from '../../../../bookmark/savedItems';
import { findDestinations } from '../../../articleDestinations';
import { findArticles, summarise } from '../../../articleSummaries';

interface Search {
  data: { keyword: string; page: number; limit: number };
  answer: SearchResult;
}

export default sample<Search, SavedItems>(({ data: { keyword, page, limit }, ...life }) => {
  const found = findArticles(keyword);
  // Only articles are paged. The destinations come in full with each page, and the total doesn't
  // count them.
  return {
    articleResult: summarise(pageOf(found, page, limit), life),
    destinationResult: findDestinations(keyword).map(({ url, image }) => ({ url, image })),
    total: found.length,
  };
});
