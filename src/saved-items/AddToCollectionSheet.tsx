import { QueryClientProvider } from '@tanstack/react-query';
import { memo, useCallback, useEffect, useRef } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ZNKText } from '@/kits/znk';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { useLatest } from '@/platform/useLatest';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import { queryClient } from '@/shared/queries/queryClient';
import { usePages } from '@/shared/queries/usePages';
import type { AppDispatch } from '@/shared/store/createAppStore';
import type { BookmarkId } from './BookmarkReducer';
import {
  actionAddBookmarkToCollection,
  actionCallApiGetCollections,
  type BookmarkCollection,
  type CollectionPage,
} from './bookmarkActions';
import { CollectionItem } from './CollectionItem';
import { CreateCollectionItem } from './CreateCollectionItem';
import { UserEventTracker } from './UserEventTracker';
import { useNewCollection } from './useNewCollection';
import { userEventAddNewItem } from './userTrackingEvents';

const { color, spacing } = appResources;

const coverSize = { itemWidth: 32, itemHeight: 36 };

/** The end of a list is reached several times in a row while it moves. */
const END_REACHED_REST = 200;

interface AddToCollectionSheetProps {
  /** Of the entry that was just saved. */
  bookmarkId?: BookmarkId;
  /** The inventory type of the saved item. */
  category: string;
  productName?: string;
  visibility: boolean;
  /** Whether the app is in front. */
  isForeground: boolean;
  /** Asks to close the sheet, and tells whether the item has found a collection. */
  onDismiss: (added: boolean) => void;
}

/**
 * Offers to put a saved item into a collection, one of the traveller's or a new one. It stays mounted while it is
 * hidden: the collections of the last time show until the new ones are there.
 */
export const AddToCollectionSheet = memo(function AddToCollectionSheet(
  props: AddToCollectionSheetProps,
) {
  // Roots that the host embeds have no query cache.
  return (
    <QueryClientProvider client={queryClient}>
      <Sheet {...props} />
    </QueryClientProvider>
  );
});

function Sheet({
  bookmarkId,
  category,
  productName,
  visibility,
  isForeground,
  onDismiss,
}: AddToCollectionSheetProps) {
  const dispatch = useDispatch<AppDispatch>();
  const messages = useRef<SnackbarHandle>(null);
  const isVisible = useLatest(visibility);
  const { items, isLoading, hasMore, onEndReached } = useCollections(visibility);
  const openNewCollection = useNewCollection({ bookmarkId, category, productName, isForeground });
  const guarded = useOneAtATime((step: () => Promise<void>) => step());

  const add = useLatest(async ({ collectionId, title }: BookmarkCollection) => {
    if (!bookmarkId) return;
    const result = await dispatch(
      actionAddBookmarkToCollection(bookmarkId, collectionId, title, () =>
        isVisible.current ? messages.current : null,
      ),
    );
    if (!result) return;
    const { status } = result;
    UserEventTracker.trackEvent(
      userEventAddNewItem({
        productType: category,
        bookmarkId,
        result: status,
        collectionId,
        productName,
      }),
    );
    onDismiss(true);
  });

  const drawItem = useCallback(
    ({ item }: { item: BookmarkCollection }) => (
      <CollectionItem
        {...coverSize}
        item={item}
        onPress={(chosen) => guarded(() => add.current(chosen))}
      />
    ),
    [guarded, add],
  );

  const create = () =>
    guarded(async () =>
      interactionHelpers.runAfterModalClose(() => onDismiss(true), openNewCollection),
    );

  return (
    <BottomSheet
      isVisible={visibility}
      title={getText('user_bookmark_add_to_collection_modal_title')}
      withCloseButton
      maxHeight={250}
      messages={messages}
      onClose={() => onDismiss(false)}
    >
      <FlatList
        data={items}
        keyExtractor={(_, index) => `item_${index}`}
        renderItem={drawItem}
        ListHeaderComponent={
          <>
            <ZNKText variant="ui-small" style={styles.hint}>
              {getText(
                items.length > 1
                  ? 'user_add_to_collection_title'
                  : 'user_add_to_collection_subtitle',
              )}
            </ZNKText>
            <CreateCollectionItem {...coverSize} onPress={create} />
          </>
        }
        ListFooterComponent={isLoading || hasMore ? loading : null}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
      />
    </BottomSheet>
  );
}

/** The traveller's collections, asked for anew each time that the sheet opens. */
function useCollections(isShown: boolean) {
  const dispatch = useDispatch<AppDispatch>();
  const collections = usePages({
    queryKey: ['bookmarkCollections'],
    start: 0,
    // No page is a failure to `usePages`.
    fetchPage: (time) => dispatch(actionCallApiGetCollections(time)) as Promise<CollectionPage>,
    getItems: (page) => page.collections,
    getNext: (page) => (page.hasReachedEnd ? null : page.collections.at(-1)?.modifiedTime),
    enabled: isShown,
  });
  const { refresh } = collections;
  useEffect(() => {
    if (isShown) refresh();
  }, [isShown, refresh]);

  const latest = useLatest(collections);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const onEndReached = useCallback(() => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      const { isRefreshing, loadMore } = latest.current;
      if (isRefreshing) onEndReached();
      else loadMore();
    }, END_REACHED_REST);
  }, [latest]);

  return { ...collections, onEndReached };
}

const styles = StyleSheet.create({
  hint: {
    marginTop: spacing.m,
    marginHorizontal: spacing.m,
    marginBottom: spacing.xs,
    color: color.uiDarkPrimary,
  },
  loading: { height: 36, justifyContent: 'center', margin: spacing.l },
});

const loading = (
  <View style={styles.loading}>
    <ActivityIndicator color={color.uiDarkSecondary} />
  </View>
);
