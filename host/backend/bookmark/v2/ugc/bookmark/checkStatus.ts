/*
 * Tells whether an item is saved, from what add and remove have left in `memory`, and gives the
 * bookmark id needed to remove it. An item that isn't saved has no such id.
 */
import { sample } from '@host/sample';
import type { BookmarkStatus } from '@/saved-items/BookmarkReducer';
import { bookmarkIdOf, isSaved, type SavedItems } from '../../../savedItems';

interface CheckStatus {
  data: { inventoryId: string; inventoryType: string };
  answer: BookmarkStatus;
}

export default sample<CheckStatus, SavedItems>(({ data, ...life }) =>
  isSaved(data.inventoryId, life)
    ? { isBookmarked: true, bookmarkId: bookmarkIdOf(data.inventoryId) }
    : { isBookmarked: false },
);
