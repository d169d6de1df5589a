import { shallowEqual } from 'react-redux';
import type { Action } from 'redux';
import {
  BOOKMARK_INVENTORY_TYPE_ARTICLE,
  BOOKMARK_INVENTORY_TYPE_DESTINATION,
  BOOKMARK_INVENTORY_TYPE_LANDMARK,
  BOOKMARK_REDUCER,
} from './bookmarkConstants';

/** What the bookmark service calls a saved entry. It is only handed on. */
export type BookmarkId = string | number;

/** The saved state of one item; whatever else the bookmark service answered is kept with it. */
export interface BookmarkStatus {
  isBookmarked?: boolean;
  /** Stays when the item is removed. */
  bookmarkId?: BookmarkId;
  [field: string]: unknown;
}

/** The saved state of each item, by its inventory type and its id. */
export type BookmarkState = Record<string, Record<string, BookmarkStatus> | undefined>;

export const ACTION_BOOKMARK_UPDATE = 'BOOKMARK/ACTION_STATUS_UPDATE';

/** Stores a state without telling the host, which knows it already. */
export const actionBookmarkListenerSync = (
  inventoryType: string,
  inventoryId: string,
  payload: BookmarkStatus,
) => ({ type: ACTION_BOOKMARK_UPDATE, inventoryType, inventoryId, payload });

const initialState: BookmarkState = {
  [BOOKMARK_INVENTORY_TYPE_ARTICLE]: {},
  [BOOKMARK_INVENTORY_TYPE_DESTINATION]: {},
  [BOOKMARK_INVENTORY_TYPE_LANDMARK]: {},
};

export function BookmarkReducer(
  state: BookmarkState = initialState,
  action?: Action,
): BookmarkState {
  if (action?.type !== ACTION_BOOKMARK_UPDATE) return state;
  const { inventoryType, inventoryId, payload } = action as ReturnType<
    typeof actionBookmarkListenerSync
  >;
  const items = state[inventoryType];
  // The host reports also what came from here.
  if (items && shallowEqual(items[inventoryId], payload)) return state;
  return { ...state, [inventoryType]: { ...items, [inventoryId]: payload } };
}

/** What a root with save buttons gives its store. */
export const bookmarkReducerMap = { [BOOKMARK_REDUCER]: BookmarkReducer };

/** One for all, so that a button whose item has no state isn't drawn anew at every action. */
const NO_STATUS: BookmarkStatus = {};

/** The stored state of an item, or an empty record. Not every root that shows a save button has the slice. */
export const getBookmarkStatus = (
  slice: BookmarkState | undefined,
  inventoryType: string,
  inventoryId: string,
): BookmarkStatus => slice?.[inventoryType]?.[inventoryId] || NO_STATUS;
