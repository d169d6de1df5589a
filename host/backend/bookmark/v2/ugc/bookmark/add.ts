/*
 * Answers a request to save an item: it remembers the item as saved and returns its bookmark id,
 * unless the customer's list is full.
 */
import { sample } from '@host/sample';
import type { BookmarkResult } from '@/saved-items/bookmarkActions';
import { bookmarkIdOf, remember, type SavedItems } from '../../../savedItems';

interface Add {
  data: { inventoryId: string; inventoryType: string; currency?: string };
  answer: BookmarkResult;
}

export default sample<Add, SavedItems>(({ data, customer, memory }) => {
  // Returns before `remember`, so a refused item still counts as not saved when its status is
  // asked for.
  if (customer === 'full-list') {
    return {
      status: 'LIMIT_EXCEEDED',
      message: 'Your list is full: it holds 500 items. Delete some to save this one.',
    };
  }
  remember(data.inventoryId, true, memory);
  return { status: 'SUCCESS', bookmarkId: bookmarkIdOf(data.inventoryId) };
});
