import { type PropsWithChildren, useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useDispatch } from 'react-redux';
import { actionBookmarkListenerSync, type BookmarkStatus } from './BookmarkReducer';

/** The host sends this when an item was saved or removed outside this root. */
const BOOKMARK_CHANGED_EVENT = 'QVN_BOOKMARK_CHANGED';

interface BookmarkChange extends Pick<BookmarkStatus, 'isBookmarked' | 'bookmarkId'> {
  inventoryType: string;
  inventoryId: string;
}

/** Keeps the saved items of the root's store in step with those of the host. */
export function BookmarkSyncConnector({ children }: PropsWithChildren) {
  const dispatch = useDispatch();

  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(
      BOOKMARK_CHANGED_EVENT,
      ({ inventoryType, inventoryId, isBookmarked, bookmarkId }: BookmarkChange) => {
        dispatch(
          actionBookmarkListenerSync(inventoryType, inventoryId, { isBookmarked, bookmarkId }),
        );
      },
    );
    return () => subscription.remove();
  }, [dispatch]);

  return children;
}
