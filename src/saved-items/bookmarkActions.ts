/** The saved state of one item; whatever else the bookmark service answered is kept with it. */
export interface BookmarkStatus {
  isBookmarked?: boolean;
  bookmarkId?: string | number;
  [field: string]: unknown;
}

export const ACTION_BOOKMARK_UPDATE = 'BOOKMARK/ACTION_STATUS_UPDATE';

/** Stores a state that the host reported, without telling the host again. */
export const actionBookmarkListenerSync = (
  inventoryType: string,
  inventoryId: string,
  payload: BookmarkStatus,
) => ({ type: ACTION_BOOKMARK_UPDATE, inventoryType, inventoryId, payload });
