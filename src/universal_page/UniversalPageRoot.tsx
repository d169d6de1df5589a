import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { isDrawnUnderStatusBar } from '@/platform/isDrawnUnderStatusBar';
import { FeatureRoot } from '@/roots/FeatureRoot';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import type { RootInitialProps, RouteData, ScreenMap } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { UniversalPageScreen } from './UniversalPageScreen';

/** Tracking reports the one screen by this name, so it stays as it is. */
const ROUTE_UNIVERSAL_PAGE_DETAIL = 'ROUTE_UNIVERSAL_PAGE_DETAIL';

const universalPageScreenMap: ScreenMap = { [ROUTE_UNIVERSAL_PAGE_DETAIL]: UniversalPageScreen };

const getUniversalPageRoute = ({ deepLink }: RootInitialProps): RouteData => ({
  routeName: ROUTE_UNIVERSAL_PAGE_DETAIL,
  params: { deepLink },
});

const createUniversalPageStore = () => createAppStore({ reducers: bookmarkReducerMap });

/** Opens the page of a link, as the server describes it. */
export const UniversalPageRoot = (initialProps: RootInitialProps) => (
  <FeatureRoot
    initialProps={initialProps}
    screens={universalPageScreenMap}
    getFirstRoute={getUniversalPageRoute}
    createStore={createUniversalPageStore}
    statusBar={isDrawnUnderStatusBar() ? <AndroidStatusBar animated /> : null}
  />
);
