import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ComponentProps, ContextType } from 'react';
import { Provider } from 'react-redux';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import { BookmarkSyncConnector } from '@/saved-items/BookmarkSyncConnector';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { CustomSelfRenderer, isSelfRenderer } from '../selfRender/CustomSelfRenderer';
import { inertNavigation, inertRoute } from './inertNavigation';

type Navigation = ContextType<typeof NavigationContext>;

/** Gives what a node fetched the store and the navigator that it would have inside the application. */
export function FeedSelfRenderer(props: ComponentProps<typeof CustomSelfRenderer>) {
  const store = useAppStore(() => createAppStore({ reducers: bookmarkReducerMap }));
  if (!isSelfRenderer(props.renderer)) return null;
  return (
    <NavigationContext value={inertNavigation as unknown as Navigation}>
      <NavigationRouteContext value={inertRoute}>
        <Provider store={store}>
          <BookmarkSyncConnector>
            <CustomSelfRenderer {...props} />
          </BookmarkSyncConnector>
        </Provider>
      </NavigationRouteContext>
    </NavigationContext>
  );
}
