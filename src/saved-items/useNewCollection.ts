import { useCallback, useEffect, useRef } from 'react';
import { nativeNavigation } from '@/platform/nativeNavigation';
import type { BookmarkId } from './BookmarkReducer';
import { bookmarkBridge, type CreatedCollection } from './bookmarkBridge';
import { showBookmarkAddToNewCollectionSuccessSnackbar } from './bookmarkSnackbars';
import { getEntryPoint } from './userTrackingEvents';

/** How long after the traveller's return the host may still report a collection. */
const REPORT_TIME = 1000;

interface NewCollectionOptions {
  /** Of the saved item that the collection begins with. */
  bookmarkId?: BookmarkId;
  category: string;
  productName?: string;
  isForeground: boolean;
}

/** Opens the host's screen for a new collection, and shows what the host says when there is one. */
export function useNewCollection({
  bookmarkId,
  category,
  productName,
  isForeground,
}: NewCollectionOptions) {
  const listener = useRef<(created: CreatedCollection) => void>(undefined);
  const isGone = useRef(false);

  const stopListening = useCallback(() => {
    if (!listener.current) return;
    bookmarkBridge.removeOnBookmarkCollectionCreatedListener(listener.current);
    listener.current = undefined;
  }, []);

  useEffect(() => {
    if (!isForeground || !listener.current) return;
    const timer = setTimeout(stopListening, REPORT_TIME);
    return () => clearTimeout(timer);
  }, [isForeground, stopListening]);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      stopListening();
    };
  }, [stopListening]);

  return () => {
    if (isGone.current || !bookmarkId) return;
    listener.current = ({ collectionId, message }) => {
      stopListening();
      showBookmarkAddToNewCollectionSuccessSnackbar(collectionId, message);
    };
    bookmarkBridge.subscribeOnBookmarkCollectionCreatedListener(listener.current);
    const entryPoint = getEntryPoint({ productName, productType: category });
    nativeNavigation.navigateToAddCollection(bookmarkId, entryPoint, category);
  };
}
