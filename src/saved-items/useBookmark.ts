import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useLatest } from '@/platform/useLatest';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { type BookmarkState, type BookmarkStatus, getBookmarkStatus } from './BookmarkReducer';
import { actionBookmarkUpdate, actionRefreshBookmarkStatus } from './bookmarkActions';
import { BOOKMARK_REDUCER } from './bookmarkConstants';
import { isLoggedIn } from './isLoggedIn';

export type KnownStatus = Pick<BookmarkStatus, 'bookmarkId' | 'isBookmarked'>;

interface BookmarkOptions {
  category: string;
  id: string;
  isAppFocused: boolean;
  /** What the caller knows of the item. The service isn't asked then. */
  overrideStatus?: KnownStatus;
}

type State = { [BOOKMARK_REDUCER]?: BookmarkState };

/** The saved state of an item. Learns it when it is first needed, and again when the app comes to the front. */
export function useBookmark(options: BookmarkOptions): BookmarkStatus {
  const { category, id, isAppFocused } = options;
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<State>();
  const status = useSelector((state: State) =>
    getBookmarkStatus(state[BOOKMARK_REDUCER], category, id),
  );

  const latest = useLatest({ ...options, status });
  const isNew = useRef(true);

  useEffect(() => {
    const isFirstTime = isNew.current;
    isNew.current = false;

    async function learn() {
      if (!(await isLoggedIn())) return;
      const { category, id, overrideStatus, status } = latest.current;
      if (!overrideStatus) {
        if (!isFirstTime || status.isBookmarked === undefined) {
          dispatch(actionRefreshBookmarkStatus(category, id));
        }
      } else if (isFirstTime && isNews(store, `${category}/${id}`, overrideStatus)) {
        const { bookmarkId, isBookmarked } = overrideStatus;
        if (typeof isBookmarked !== 'boolean' || isBookmarked === status.isBookmarked) return;
        dispatch(actionBookmarkUpdate(category, id, { bookmarkId, isBookmarked }));
      }
    }
    if (isFirstTime || isAppFocused) learn();
  }, [isAppFocused, dispatch, store, latest]);

  return status;
}

/** What callers have told of their items, by store. */
const told = new WeakMap<object, Map<string, string>>();

/** A row that scrolls away and back tells again what it knew before the traveller pressed its button. */
function isNews(store: object, item: string, { bookmarkId, isBookmarked }: KnownStatus): boolean {
  const statuses = told.get(store) ?? new Map<string, string>();
  told.set(store, statuses);
  const status = JSON.stringify([bookmarkId, isBookmarked]);
  if (statuses.get(item) === status) return false;
  statuses.set(item, status);
  return true;
}
