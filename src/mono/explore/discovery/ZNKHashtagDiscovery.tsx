import { Provider } from 'react-redux';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { ExploreRoot } from '../ExploreRoot';
import { HashtagDiscoveryPage } from './HashtagDiscoveryPage';

interface ZNKHashtagDiscoveryProps {
  rootTag: number;
  isLoggedIn: boolean;
}

/** For what can be saved of the offers above the hashtags. */
const createDiscoveryStore = () => createAppStore({ reducers: bookmarkReducerMap });

/** Hashtags to discover, inside a screen of the host. */
export function ZNKHashtagDiscovery({ rootTag, isLoggedIn }: ZNKHashtagDiscoveryProps) {
  const store = useAppStore(createDiscoveryStore);
  return (
    <Provider store={store}>
      <ExploreRoot rootTag={rootTag}>
        <HashtagDiscoveryPage isLoggedIn={isLoggedIn} />
      </ExploreRoot>
    </Provider>
  );
}
