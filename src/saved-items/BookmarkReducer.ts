import type { Action } from 'redux';
import {
  ACTION_BOOKMARK_UPDATE,
  type actionBookmarkListenerSync,
  type BookmarkStatus,
} from './bookmarkActions';

/** The key of the slice in a root's store. */
export const BOOKMARK_REDUCER = 'BookmarkReducer';

/** The saved state of each item, by its inventory type and its id. */
export type BookmarkState = Record<string, Record<string, BookmarkStatus> | undefined>;

const initialState: BookmarkState = { ARTICLE: {}, DESTINATION: {}, LANDMARK: {} };

export function BookmarkReducer(
  state: BookmarkState = initialState,
  action?: Action,
): BookmarkState {
  if (action?.type !== ACTION_BOOKMARK_UPDATE) return state;
  const { inventoryType, inventoryId, payload } = action as ReturnType<
    typeof actionBookmarkListenerSync
  >;
  return { ...state, [inventoryType]: { ...state[inventoryType], [inventoryId]: payload } };
}
