import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { isDrawnUnderStatusBar } from '@/platform/isDrawnUnderStatusBar';
import { FeatureRoot } from '@/roots/FeatureRoot';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import type { RootInitialProps } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { getPromoRoute } from './promoNavigation';
import { promoQueryClient } from './promoQueryClient';
import { promoScreenMap } from './promoScreenMap';

const createPromoStore = () => createAppStore({ reducers: bookmarkReducerMap });

/** Promotions to browse, to search and to read. */
export const PromoRoot = (initialProps: RootInitialProps) => (
  <FeatureRoot
    initialProps={initialProps}
    screens={promoScreenMap}
    getFirstRoute={getPromoRoute}
    createStore={createPromoStore}
    queryClient={promoQueryClient}
    ownEdges={['top']}
    statusBar={
      isDrawnUnderStatusBar() ? (
        <AndroidStatusBar translucent backgroundColor="transparent" />
      ) : null
    }
  />
);
