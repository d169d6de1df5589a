export interface SavedItem {
  isBookmarked?: boolean;
  bookmarkId: string | number;
  inventoryId: string;
  inventoryType: string;
}

export interface QVNBookmark {
  /** Tells the other screens of the application that an item was saved or removed. */
  setBookmark(item: SavedItem): void;
}
