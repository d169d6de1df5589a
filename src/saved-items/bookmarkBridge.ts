import { DeviceEventEmitter, type EmitterSubscription } from 'react-native';
import { hostModule } from '@/platform/hostModules';
import type { SavedItem } from '@/platform/modules/QVNBookmark';

/** The host sends this when the traveller has made a collection in its own screen. */
const COLLECTION_CREATED_EVENT = 'QVN_BOOKMARK_COLLECTION_CREATED';

export interface CreatedCollection {
  collectionId: string;
  /** What the traveller is to read, in the host's words. */
  message: string;
}

type Listener = (created: CreatedCollection) => void;

let current: { listener: Listener; subscription: EmitterSubscription } | undefined;

/** The host's side of saved items. */
export const bookmarkBridge = {
  /** An item is saved or not, whatever becomes of this message. */
  setBookmark(item: SavedItem): void {
    try {
      hostModule('QVNBookmark').setBookmark(item);
    } catch (error) {
      if (__DEV__) console.warn('The host was not told of a saved item', error);
    }
  },

  /** There is one listener at a time: a new one takes the place of the last. */
  subscribeOnBookmarkCollectionCreatedListener(listener: Listener): void {
    current?.subscription.remove();
    const subscription = DeviceEventEmitter.addListener(COLLECTION_CREATED_EVENT, listener);
    current = { listener, subscription };
  },

  /** Does nothing when another listener has taken the place of this one. */
  removeOnBookmarkCollectionCreatedListener(listener: Listener): void {
    if (current?.listener !== listener) return;
    current.subscription.remove();
    current = undefined;
  },
};
