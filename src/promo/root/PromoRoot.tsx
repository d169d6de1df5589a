import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { isDrawnUnderStatusBar } from '@/platform/isDrawnUnderStatusBar';
import { FeatureRoot } from '@/roots/FeatureRoot';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import type { RootInitialProps } from '@/shared/navigation/types';
import { createQueryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { getPromoRoute } from './promoNavigation';
import { promoScreenMap } from './promoScreenMap';

const createPromoStore = () => createAppStore({ reducers: bookmarkReducerMap });

/** What the backend told of promotions serves every view of them while the app runs. */
const queryClient = createQueryClient();

/** Promotions to browse, to search and to read. */
export const PromoRoot = (initialProps: RootInitialProps) => (
  <FeatureRoot
    initialProps={initialProps}
    screens={promoScreenMap}
    getFirstRoute={getPromoRoute}
    createStore={createPromoStore}
    queryClient={queryClient}
    statusBar={
      isDrawnUnderStatusBar() ? (
        <AndroidStatusBar translucent backgroundColor="transparent" />
      ) : null
    }
  />
);
