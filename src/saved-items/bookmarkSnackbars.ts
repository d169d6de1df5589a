import { ZNKSnackbarContainer } from '@/kits/znk';
import type {
  SnackbarHandle,
  SnackbarOptions,
} from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';

/** For messages that can be acted on. */
const LONG_DURATION = 5000;

function show(options: SnackbarOptions, place?: SnackbarHandle | null) {
  (place ?? ZNKSnackbarContainer).show({
    actionText: getText('general_button_close').toUpperCase(),
    offset: ZNKUtil.getAppBarHeight(),
    position: 'top',
    variant: 'POSITIVE',
    version: 2,
    ...options,
  });
}

const openSavedList = (inventoryType: string) =>
  deepLinkOpener.openURL(`quorvanta://user/saved/list?productTypes=${inventoryType}`);

export const showBookmarkAddSuccessSnackbar = (inventoryType: string, onOpen?: () => void) =>
  show({
    message: getText('user_bookmark_success'),
    actionText: getText('user_bookmark_open_saved_list'),
    actionOnPress() {
      openSavedList(inventoryType);
      onOpen?.();
    },
    duration: LONG_DURATION,
  });

export const showBookmarkAddFailSnackbar = () =>
  show({ message: getText('user_bookmark_add_error'), variant: 'ALERT' });

/** The service says in its own words how many items fit into the list. */
export const showBookmarkLimitExceededSnackbar = (inventoryType: string, message: string) =>
  show({
    message,
    variant: 'ALERT',
    actionText: getText('user_bookmark_limit_exceeded_cta'),
    actionOnPress: () => openSavedList(inventoryType),
    duration: LONG_DURATION,
  });

/** With the words of the host, in which the collection was made. */
export const showBookmarkAddToNewCollectionSuccessSnackbar = (
  collectionId: string,
  message: string,
) =>
  show({
    message,
    actionText: getText('user_bookmark_see_collection'),
    actionOnPress: () =>
      deepLinkOpener.openURL(`quorvanta://user/saved/collection/${collectionId}`),
    duration: LONG_DURATION,
  });

export const showBookmarkAddToCollectionSuccessSnackbar = (
  collectionId: string,
  collectionName: string,
) =>
  showBookmarkAddToNewCollectionSuccessSnackbar(
    collectionId,
    getText('user_bookmark_add_to_collection_success', { collectionName }),
  );

/** In the sheet that stays open, which would hide the messages of the page. */
export const showBookmarkAddToCollectionFailSnackbar = (place?: SnackbarHandle | null) =>
  show({ message: getText('user_bookmark_add_to_collection_error'), variant: 'ALERT' }, place);

export const showBookmarkRemoveSuccessSnackbar = () =>
  show({ message: getText('user_bookmark_remove_success') });

export const showBookmarkRemoveFailSnackbar = () =>
  show({ message: getText('user_bookmark_remove_error'), variant: 'ALERT' });

export const showCustomBookmarkSnackbar = (message: string, variant: SnackbarOptions['variant']) =>
  show({ message, variant });
