import { useState } from 'react';
import { ArticleTracker } from '@/article-kit/ArticleTracker';
import { FeatureRoot } from '@/roots/FeatureRoot';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import type { RootInitialProps } from '@/shared/navigation/types';
import { createQueryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { LogProvider } from './LogProvider';
import { userMiddlewares } from './userMiddlewares';
import { getUserRoute } from './userNavigation';
import { userScreenMap } from './userScreenMap';

const createUserStore = () =>
  createAppStore({ reducers: bookmarkReducerMap, middlewares: userMiddlewares });

/** Each opening is a visit of its own. */
function openFirstRoute(initialProps: RootInitialProps) {
  ArticleTracker.generateVisitId();
  return getUserRoute(initialProps);
}

/** Articles and stories: whatever the host opens of them comes as a link. */
export function UserRoot(initialProps: RootInitialProps) {
  const [queryClient] = useState(createQueryClient);
  return (
    <FeatureRoot
      initialProps={initialProps}
      screens={userScreenMap}
      getFirstRoute={openFirstRoute}
      createStore={createUserStore}
      queryClient={queryClient}
      Frame={LogProvider}
    />
  );
}
