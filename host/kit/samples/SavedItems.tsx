/*
 * Draws bookmark buttons in a header, in a list row and in a large group, all on one store and one
 * sync connector. The header and the row refer to the same article, so they show one shared saved
 * state. The group passes its status in from outside. Inert navigation values surround everything,
 * since no navigator is present.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ContextType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { BookmarkButton } from '@/saved-items/BookmarkButton';
import { BookmarkIcon } from '@/saved-items/BookmarkIcon';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import { BookmarkSyncConnector } from '@/saved-items/BookmarkSyncConnector';
import { createAppStore } from '@/shared/store/createAppStore';
import { inertNavigation, inertRoute } from '@/view-description/registry/inertNavigation';
import { Sample } from '../Sample';

const { color, spacing } = appResources;

/**
 * Created once per module load, so the bookmark state survives a remount of the samples.
 */
const store = createAppStore({ reducers: bookmarkReducerMap });

/**
 * Spread into the buttons as the item's identity. The header and the row must use the same values,
 * or they would no longer stand for the same item.
 */
const article = { category: 'ARTICLE', id: '2100331', productName: 'ARTICLE' };

/** As the rows of an article list draw it. */
const rowIcons = {
  CustomIconSaved: (
    <BookmarkIcon isSaved width={16} height={16} accentColor={color.uiBluePrimary} />
  ),
  CustomIconUnsaved: (
    <BookmarkIcon isSaved={false} width={16} height={16} accentColor={color.uiDarkSecondary} />
  ),
};

/**
 * Fifty ids from "2100400" to "2100449", which leaves out the article's own "2100331", so the
 * group doesn't overlap with the two samples above it.
 */
const rows = Array.from({ length: 50 }, (_, index) => `${2100400 + index}`);

export default function SavedItemsSamples() {
  // The store's provider has to enclose the connector, and the connector the buttons. In the
  // group, `id` comes after the spread article so that it replaces the article's id; placed before
  // it, all fifty buttons would stand for the same item.
  return (
    <NavigationContext value={inertNavigation as unknown as ContextType<typeof NavigationContext>}>
      <NavigationRouteContext value={inertRoute}>
        <Provider store={store}>
          <BookmarkSyncConnector>
            <Sample label="in a page’s header">
              <View style={styles.header}>
                <ZNKText ink="white" style={styles.title}>
                  Seven quiet beaches of Bali
                </ZNKText>
                <BookmarkButton {...article} />
              </View>
            </Sample>
            <Sample label="the same item in a list">
              <View style={styles.row}>
                <ZNKText style={styles.title}>Seven quiet beaches of Bali</ZNKText>
                <BookmarkButton {...article} {...rowIcons} />
              </View>
            </Sample>
            <Sample label="many items, whose saved state the list knows">
              <View style={styles.many}>
                {rows.map((id) => (
                  <BookmarkButton
                    key={id}
                    {...article}
                    {...rowIcons}
                    id={id}
                    overrideStatus={unsaved}
                  />
                ))}
              </View>
            </Sample>
          </BookmarkSyncConnector>
        </Provider>
      </NavigationRouteContext>
    </NavigationContext>
  );
}

/**
 * One object for all fifty buttons, so the prop keeps its identity between renders. It may stand
 * below the component because it is read only during rendering, after the module has been
 * evaluated.
 */
const unsaved = { isBookmarked: false };

/**
 * In the header and the row, the title takes the free width and so pushes the button to the right
 * edge.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.m,
    backgroundColor: color.brandKarvelBlue,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  many: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
});
