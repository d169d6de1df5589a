/*
 * Marks the items of the given bookmarks as removed and reports success, also for an empty list.
 */
import { sample } from '@host/sample';
import type { BookmarkResult } from '@/saved-items/bookmarkActions';
import { inventoryIdOf, remember, type SavedItems } from '../../../savedItems';

interface Remove {
  data: { bookmarkIds: string[] };
  answer: BookmarkResult;
}

export default sample<Remove, SavedItems>(({ data, memory }) => {
  // Stores `false` rather than deleting the entry, because `isSaved` would otherwise fall back to
  // the collector's default.
  for (const bookmarkId of data.bookmarkIds) remember(inventoryIdOf(bookmarkId), false, memory);
  return { status: 'SUCCESS' };
});
