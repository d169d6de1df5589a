/*
 * Draws a full promotion feed outside the app by supplying what its parts expect from their
 * surroundings. Inert navigation and route values stand in for a navigator, and a store with only
 * the bookmark reducer backs the saved state. The store's provider encloses the bookmark
 * connector, which in turn encloses the feed.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ContextType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { MerchandisingFeed } from '@/merchandising/MerchandisingFeed';
import { BookmarkReducer } from '@/saved-items/BookmarkReducer';
import { BookmarkSyncConnector } from '@/saved-items/BookmarkSyncConnector';
import { BOOKMARK_REDUCER } from '@/saved-items/bookmarkConstants';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { inertNavigation, inertRoute } from '@/view-description/registry/inertNavigation';

/**
 * The type the navigation context expects; the inert object is cast to it by way of `unknown`, so
 * the compiler doesn't check that the two match.
 */
type Navigation = ContextType<typeof NavigationContext>;

/** A whole page, for there is no screen yet that shows one. */
export default function MerchandisingFeedSamples() {
  // The reducer has to be registered under this constant, because it is the key of the bookmark
  // state in the store.
  const store = useAppStore(() =>
    createAppStore({ reducers: { [BOOKMARK_REDUCER]: BookmarkReducer } }),
  );
  return (
    <NavigationContext value={inertNavigation as unknown as Navigation}>
      <NavigationRouteContext value={inertRoute}>
        <Provider store={store}>
          <BookmarkSyncConnector>
            <View style={styles.page}>
              <MerchandisingFeed storefront="PROMOTION" pageName="year-end" />
            </View>
          </BookmarkSyncConnector>
        </Provider>
      </NavigationRouteContext>
    </NavigationContext>
  );
}

const styles = StyleSheet.create({
  /** As wide as a screen, whatever the samples keep free at their sides. */
  page: { marginHorizontal: -16 },
});
