/*
 * Passes the query on to searchArticles as it was typed and returns its answer.
 */
import { sample } from '@host/sample';
import type { SearchAnswer } from '@/cx/helpCenter/search/searchRequests';
import { searchArticles } from '../../helpTopics';

export default sample<{ data: { query: string }; answer: SearchAnswer }>(({ data }) =>
  searchArticles(data.query),
);
