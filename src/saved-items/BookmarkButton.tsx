import { memo, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useHasBeen } from '@/kits/common/press/useHasBeen';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useCustomer } from '@/platform/customer';
import { HandledModal } from '@/platform/HandledModal';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import withAppFocus, { type AppFocusProps } from '@/shared/navigation/withAppFocus';
import { withLoginState } from '@/shared/screens/withLoginState';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { AddToCollectionSheet } from './AddToCollectionSheet';
import { BookmarkIcon } from './BookmarkIcon';
import { BookmarkLoginPopup, BookmarkRemovePopup } from './BookmarkPopups';
import type { BookmarkId } from './BookmarkReducer';
import { actionAddBookmark, actionRemoveBookmark, type BookmarkResult } from './bookmarkActions';
import {
  BOOKMARK_STATUS_SUCCESS,
  NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY,
  NAVIGATION_PARAMS_BOOKMARK_INVENTORY_ID,
} from './bookmarkConstants';
import {
  showBookmarkAddSuccessSnackbar,
  showBookmarkRemoveFailSnackbar,
} from './bookmarkSnackbars';
import { isLoggedIn } from './isLoggedIn';
import { UserEventTracker } from './UserEventTracker';
import { type KnownStatus, useBookmark } from './useBookmark';
import {
  userEventCancelProductAddToCollection,
  userEventClickLoginPopup,
  userEventOpenSavedItems,
  userEventProductAddToCollection,
  userEventSaveItem,
  userEventUnsaveItem,
} from './userTrackingEvents';
import { useSaveWindows } from './useSaveWindows';

const { color, spacing } = appResources;

interface BookmarkButtonProps {
  /** The inventory type and id of the item. Without both, the parameters of the screen tell them. */
  category?: string;
  id?: string;
  /** The traveller's, where the item has a price. */
  currency?: string;
  /** What the caller's own data say of the item. The service isn't asked then. */
  overrideStatus?: KnownStatus;
  /** Who shows the item: for tracking, the login and the host's screen for a new collection. */
  productName?: string;
  CustomIconSaved?: ReactElement;
  CustomIconUnsaved?: ReactElement;
  /** Called when the service has answered, be it with a refusal. */
  onBookmarkResult?: (
    result: Pick<BookmarkResult, 'status' | 'bookmarkId'> & { category: string; id: string },
  ) => void;
  onBookmarkRemoved?: (removed: { bookmarkId: BookmarkId }) => void;
}

function ScreenItemButton({ category, id, ...rest }: BookmarkButtonProps & AppFocusProps) {
  const { navigation } = rest;
  const item =
    category && id
      ? { category, id }
      : {
          category: navigation?.getParam<string>(NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY),
          id: navigation?.getParam<string>(NAVIGATION_PARAMS_BOOKMARK_INVENTORY_ID),
        };
  return item.category && item.id ? <SaveButton {...rest} {...item} /> : null;
}

interface SaveButtonProps extends BookmarkButtonProps {
  category: string;
  id: string;
  isAppFocused: boolean;
}

function SaveButton({
  category,
  id,
  currency,
  overrideStatus,
  productName,
  CustomIconSaved = savedIcon,
  CustomIconUnsaved = unsavedIcon,
  onBookmarkResult,
  onBookmarkRemoved,
  isAppFocused,
}: SaveButtonProps) {
  const dispatch = useDispatch<AppDispatch>();
  const status = useBookmark({ category, id, overrideStatus, isAppFocused });
  const { bookmarkId } = status;
  const { profileId } = useCustomer();
  // What somebody saved is theirs alone, also when they have logged out.
  const isBookmarked = profileId !== null && status.isBookmarked;
  const [shown, setShown] = useState<'login' | 'removal' | 'collections'>();
  /** Of the entry that this button has saved, also where the store has no place for it. */
  const [savedId, setSavedId] = useState<BookmarkId>();
  const hasAsked = useHasBeen(shown === 'login' || shown === 'removal');
  const hasSaved = useHasBeen(shown === 'collections');
  const windows = useSaveWindows();
  const guarded = useOneAtATime((step: () => Promise<void>) => step());
  const item = { productType: category, productName };

  const press = () =>
    guarded(async () => {
      // A second tap may come between the answer and the sheet that it opens.
      if (isBookmarked) setShown((now) => now ?? 'removal');
      else if (await isLoggedIn()) await save();
      else setShown('login');
    });

  async function save() {
    const result = await dispatch(actionAddBookmark(category, id, currency));
    if (!result) return;
    const { status, bookmarkId } = result;
    if (status === BOOKMARK_STATUS_SUCCESS) {
      track(userEventProductAddToCollection({ productType: category, bookmarkId }));
      setSavedId(bookmarkId);
      setShown('collections');
    }
    onBookmarkResult?.({ category, id, status, bookmarkId });
    track(userEventSaveItem({ ...item, inventoryId: id, bookmarkId, result: status }));
  }

  const closeCollections = (added: boolean) => {
    // A collection may take the item when the sheet has been closed, and something else is open.
    setShown((now) => (now === 'collections' ? undefined : now));
    if (added) return;
    track(userEventCancelProductAddToCollection({ productType: category, bookmarkId: savedId }));
    showBookmarkAddSuccessSnackbar(category, () => track(userEventOpenSavedItems(item)));
  };

  const leaveLogin = (eventItem: 'LOGIN' | 'CANCEL') => {
    setShown(undefined);
    track(userEventClickLoginPopup({ eventItem, productType: category, inventoryId: id }));
  };

  const logIn = () =>
    interactionHelpers.runAfterModalClose(
      () => leaveLogin('LOGIN'),
      () => nativeNavigation.navigateToLogin(productName, productName),
    );

  const remove = () => {
    setShown(undefined);
    guarded(async () => {
      if (!bookmarkId) return showBookmarkRemoveFailSnackbar();
      const result = await dispatch(actionRemoveBookmark(bookmarkId, category, id));
      if (!result) return;
      onBookmarkRemoved?.({ bookmarkId });
      track(userEventUnsaveItem({ ...item, eventItem: 'UNSAVE', bookmarkId }));
    });
  };

  const keep = () => {
    setShown(undefined);
    track(userEventUnsaveItem({ ...item, eventItem: 'UNDO UNSAVE', bookmarkId }));
  };

  const turnOf = (window: typeof shown) =>
    ({ visibilityPropName: 'visibility', handler: windows, isVisible: shown === window }) as const;

  return (
    <>
      <ZNKTouchableWrapper
        accessibilityLabel={getText(
          isBookmarked
            ? 'user_bookmark_saved_accessibility_label'
            : 'user_bookmark_save_accessibility_label',
        )}
        hitSlop={spacing.xs}
        onPress={press}
      >
        {isBookmarked ? CustomIconSaved : CustomIconUnsaved}
      </ZNKTouchableWrapper>
      {hasAsked && (
        <>
          <HandledModal
            Modal={BookmarkLoginPopup}
            {...turnOf('login')}
            submit={logIn}
            dismiss={() => leaveLogin('CANCEL')}
          />
          <HandledModal
            Modal={BookmarkRemovePopup}
            {...turnOf('removal')}
            submit={remove}
            dismiss={keep}
          />
        </>
      )}
      {hasSaved && (
        <HandledModal
          Modal={AddToCollectionSheet}
          {...turnOf('collections')}
          bookmarkId={savedId}
          category={category}
          productName={productName}
          isForeground={isAppFocused}
          onDismiss={closeCollections}
        />
      )}
    </>
  );
}

const track = UserEventTracker.trackEvent;

const styles = StyleSheet.create({
  icon: { paddingHorizontal: spacing.xs, paddingVertical: spacing.m },
});

const drawIcon = (isSaved: boolean) => (
  <View style={styles.icon}>
    <BookmarkIcon isSaved={isSaved} width={26} height={26} accentColor={color.uiLightPrimary} />
  </View>
);
const savedIcon = drawIcon(true);
const unsavedIcon = drawIcon(false);

/**
 * Shows whether an item is saved, saves it, offers to put it into a collection, and removes it again. All
 * buttons of a root for one item show the same, if the root's store has `bookmarkReducerMap`.
 *
 *     <BookmarkButton category={BOOKMARK_INVENTORY_TYPE_ARTICLE} id={article.id} productName="ARTICLE" />
 *
 * A list that draws its rows again for other items gives it a `key`: it learns of its item when it appears.
 */
export const BookmarkButton = memo(
  withAppFocus<BookmarkButtonProps & AppFocusProps>(withLoginState()(ScreenItemButton)),
);
