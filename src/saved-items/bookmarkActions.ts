import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { getText } from '@/localisation/i18nFacade';
import { demandContent } from '@/shared/queries/noContent';
import { getRefusalText } from '@/shared/services/getRefusalText';
import type { AppDispatch } from '@/shared/store/createAppStore';
import type { FetchAction } from '@/shared/store/types';
import {
  actionBookmarkListenerSync,
  type BookmarkId,
  type BookmarkState,
  type BookmarkStatus,
  getBookmarkStatus,
} from './BookmarkReducer';
import { bookmarkBridge } from './bookmarkBridge';
import { BOOKMARK_REDUCER, BOOKMARK_STATUS_SUCCESS } from './bookmarkConstants';
import {
  showBookmarkAddFailSnackbar,
  showBookmarkAddToCollectionFailSnackbar,
  showBookmarkAddToCollectionSuccessSnackbar,
  showBookmarkLimitExceededSnackbar,
  showBookmarkRemoveFailSnackbar,
  showBookmarkRemoveSuccessSnackbar,
  showCustomBookmarkSnackbar,
} from './bookmarkSnackbars';

/** How the service answers what was asked to change. Any other status refuses, with a text of its own. */
export interface BookmarkResult {
  status: 'SUCCESS' | 'FAIL' | 'LIMIT_EXCEEDED' | (string & {});
  /** Of an item that was saved. */
  bookmarkId?: BookmarkId;
  message?: string;
}

export interface BookmarkCollection {
  collectionId: string;
  title: string;
  imageUrl?: string;
  isShared?: boolean;
  /** Where the next page of the list begins. */
  modifiedTime: number;
}

export interface CollectionPage {
  collections: BookmarkCollection[];
  /** The service had fewer than it was asked for. */
  hasReachedEnd: boolean;
}

export class BookmarkAddFailedException extends Error {
  constructor() {
    super(getText('user_bookmark_add_error'));
  }
}

export class BookmarkAddToCollectionFailedException extends Error {
  constructor() {
    super(getText('user_bookmark_add_to_collection_error'));
  }
}

export class BookmarkRemoveFailedException extends Error {
  constructor() {
    super(getText('user_bookmark_remove_error'));
  }
}

const post = <Body>(type: string, path: string, body: object): FetchAction<Body> => ({
  type,
  fetch: ({ bookmarkService }) => bookmarkService.fetch('POST', `/v2/ugc/bookmark/${path}`, body),
});

/** Asks for a change. Other refusals than this one are for the customer to read. */
const change =
  (request: FetchAction<BookmarkResult>, Failure: new () => Error) =>
  async (dispatch: AppDispatch): Promise<BookmarkResult> => {
    const { result } = await dispatch(request);
    if (result.data.status === 'FAIL') throw new Failure();
    return result.data;
  };

export const actionCheckBookmarkStatus =
  (inventoryId: string, inventoryType: string) =>
  async (dispatch: AppDispatch): Promise<BookmarkStatus | undefined> => {
    const body = { inventoryId, inventoryType };
    try {
      const request = post<BookmarkStatus>('USER_CHECK_BOOKMARK_STATUS', 'checkStatus', body);
      return demandContent((await dispatch(request)).result.data);
    } catch {
      return undefined;
    }
  };

export const actionCallApiAddBookmark = (
  inventoryId: string,
  inventoryType: string,
  currency?: string,
) =>
  change(
    post('USER_ADD_BOOKMARK', 'add', { inventoryId, inventoryType, currency }),
    BookmarkAddFailedException,
  );

export const actionCallApiAddBookmarkToCollection = (
  bookmarkIds: BookmarkId[],
  collectionId: string,
) =>
  change(
    post('USER_ADD_BOOKMARK_TO_COLLECTION', 'collection/addBookmarks', {
      bookmarkIds,
      collectionId,
    }),
    BookmarkAddToCollectionFailedException,
  );

export const actionCallApiRemoveBookmark = (bookmarkIds: BookmarkId[]) =>
  change(post('USER_REMOVE_BOOKMARK', 'remove', { bookmarkIds }), BookmarkRemoveFailedException);

/** The list goes on behind the `modifiedTime` of the last collection that is held. */
export const actionCallApiGetCollections =
  (lastModifiedTime = 0, limit = 10) =>
  async (dispatch: AppDispatch): Promise<CollectionPage | undefined> => {
    const body = { lastModifiedTime, limit };
    try {
      const request = post<CollectionPage>('USER_GET_COLLECTIONS', 'collection/list', body);
      const page = (await dispatch(request)).result.data;
      return { ...page, hasReachedEnd: page.collections.length < limit };
    } catch {
      return undefined;
    }
  };

/** Stores a state, and tells the host of it where the service knows the item. */
export function actionBookmarkUpdate(
  inventoryType: string,
  inventoryId: string,
  status: BookmarkStatus,
) {
  const { isBookmarked, bookmarkId } = status;
  if (bookmarkId) {
    bookmarkBridge.setBookmark({ isBookmarked, bookmarkId, inventoryId, inventoryType });
  }
  return actionBookmarkListenerSync(inventoryType, inventoryId, status);
}

/** Of the stored states that a check answered: how many checks had been asked when it was asked. */
const checks = new WeakMap<BookmarkStatus, number>();
let checkCount = 0;

/** Asks the service for an item's state. An answer that was overtaken by something newer is dropped. */
export const actionRefreshBookmarkStatus =
  (inventoryType: string, inventoryId: string) =>
  async (dispatch: AppDispatch, getState: () => Record<string, unknown>): Promise<void> => {
    const getStatus = () =>
      getBookmarkStatus(
        getState()[BOOKMARK_REDUCER] as BookmarkState | undefined,
        inventoryType,
        inventoryId,
      );
    const before = getStatus();
    checkCount += 1;
    const check = checkCount;
    const answer = await dispatch(actionCheckBookmarkStatus(inventoryId, inventoryType));
    const held = getStatus();
    const heldCheck = checks.get(held) ?? Number.POSITIVE_INFINITY;
    if (!answer || (held !== before && heldCheck > check)) return;
    dispatch(actionBookmarkUpdate(inventoryType, inventoryId, answer));
    checks.set(getStatus(), check);
  };

export const actionAddBookmark =
  (inventoryType: string, inventoryId: string, currency?: string) =>
  async (dispatch: AppDispatch): Promise<BookmarkResult | undefined> => {
    try {
      const result = await dispatch(actionCallApiAddBookmark(inventoryId, inventoryType, currency));
      const { status, bookmarkId } = result;
      if (status === BOOKMARK_STATUS_SUCCESS) {
        const saved = { isBookmarked: true, bookmarkId };
        dispatch(actionBookmarkUpdate(inventoryType, inventoryId, saved));
      } else {
        const message = getRefusalText(result, 'user_bookmark_add_error');
        if (status === 'LIMIT_EXCEEDED') showBookmarkLimitExceededSnackbar(inventoryType, message);
        else showCustomBookmarkSnackbar(message, 'ALERT');
      }
      return result;
    } catch {
      showBookmarkAddFailSnackbar();
      return undefined;
    }
  };

/** Says of a failure where `getFailurePlace` tells; of all else in the page. */
export const actionAddBookmarkToCollection =
  (
    bookmarkId: BookmarkId,
    collectionId: string,
    collectionName: string,
    getFailurePlace?: () => SnackbarHandle | null,
  ) =>
  async (dispatch: AppDispatch): Promise<BookmarkResult | undefined> => {
    try {
      const result = await dispatch(
        actionCallApiAddBookmarkToCollection([bookmarkId], collectionId),
      );
      if (result.status === BOOKMARK_STATUS_SUCCESS) {
        showBookmarkAddToCollectionSuccessSnackbar(collectionId, collectionName);
      } else {
        const message = getRefusalText(result, 'user_bookmark_add_to_collection_error');
        showCustomBookmarkSnackbar(message, 'ALERT');
      }
      return result;
    } catch {
      showBookmarkAddToCollectionFailSnackbar(getFailurePlace?.());
      return undefined;
    }
  };

export const actionRemoveBookmark =
  (bookmarkId: BookmarkId, inventoryType: string, inventoryId: string) =>
  async (dispatch: AppDispatch): Promise<typeof BOOKMARK_STATUS_SUCCESS | undefined> => {
    try {
      const { status } = await dispatch(actionCallApiRemoveBookmark([bookmarkId]));
      if (status !== BOOKMARK_STATUS_SUCCESS) throw new BookmarkRemoveFailedException();
      const removed = { isBookmarked: false, bookmarkId };
      dispatch(actionBookmarkUpdate(inventoryType, inventoryId, removed));
      showBookmarkRemoveSuccessSnackbar();
      return BOOKMARK_STATUS_SUCCESS;
    } catch {
      showBookmarkRemoveFailSnackbar();
      return undefined;
    }
  };
