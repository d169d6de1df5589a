/*
 * Answers with the collector's collections, page by page; other customers get an empty list.
 */
import { sample } from '@host/sample';
import type { BookmarkCollection } from '@/saved-items/bookmarkActions';
import { collections } from '../../../../savedItems';

interface List {
  data: { lastModifiedTime: number; limit: number };
  answer: { collections: BookmarkCollection[] };
}

export default sample<List>(({ data, customer }) => {
  const { lastModifiedTime, limit } = data;
  // A time of 0 asks for the first page. The comparison is strict, so the last collection of one
  // page isn't repeated on the next: with a limit of 5, 5001 to 5005 are followed by 5006.
  const rest = collections.filter(
    ({ modifiedTime }) => !lastModifiedTime || modifiedTime < lastModifiedTime,
  );
  return { collections: customer === 'collector' ? rest.slice(0, limit) : [] };
});
