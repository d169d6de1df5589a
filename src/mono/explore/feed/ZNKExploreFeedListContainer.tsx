import { memo, useMemo } from 'react';
import { Provider } from 'react-redux';
import { useCustomer } from '@/platform/customer';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { qsToObject } from '@/shared/links/queryStringUtil';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { FeedPause } from '../components/FeedPause';
import { ExploreRoot } from '../ExploreRoot';
import { EXPLORE_FEED_PERSIST_STATE, exploreFeedReducer } from '../exploreFeedReducer';
import { ExploreFeedTracker } from '../exploreFeedTracking';
import { readVisitSource } from '../readVisitSource';
import { ExploreFeedTabContainer } from './ExploreFeedTabContainer';

interface ZNKExploreFeedListContainerProps {
  rootTag: number;
  isLoggedIn: boolean;
  /** Where the traveller came from, and which tab and topic to open: a link, or the query of one. */
  entryPoint?: string;
}

const createFeedStore = () =>
  createAppStore({
    reducers: { [EXPLORE_FEED_PERSIST_STATE]: exploreFeedReducer },
    persistReducerKeys: [EXPLORE_FEED_PERSIST_STATE],
  });

/** The explore feed, inside a screen of the host. */
export const ZNKExploreFeedListContainer = memo(
  function ZNKExploreFeedListContainer({
    rootTag,
    isLoggedIn: wasLoggedIn,
    entryPoint,
  }: ZNKExploreFeedListContainerProps) {
    const store = useAppStore(createFeedStore);
    // What was for somebody who logs out goes at once, whenever the host sends the new property.
    useCustomer();
    const isLoggedIn = wasLoggedIn && UserProviderModule.getLoginState();
    // The tabs read it when they are first drawn.
    useMemo(() => noteEntryPoint(entryPoint), [entryPoint]);
    return (
      <Provider store={store}>
        <ExploreRoot rootTag={rootTag}>
          <FeedPause rootTag={rootTag}>
            <ExploreFeedTabContainer rootTag={rootTag} isLoggedIn={isLoggedIn} />
          </FeedPause>
        </ExploreRoot>
      </Provider>
    );
  },
  (before, after) =>
    before.isLoggedIn === after.isLoggedIn && before.entryPoint === after.entryPoint,
);

/** Without an entry point, the feed still tells where the traveller came from the last time. */
function noteEntryPoint(entryPoint?: string) {
  const query = qsToObject(entryPoint?.includes('?') ? entryPoint : `?${entryPoint ?? ''}`);
  ExploreFeedTracker.setDeeplinkFilter(query.filter ?? '');
  ExploreFeedTracker.setDeeplinkTabFilter((query.tab ?? '').replace('_', ' '));
  if (!entryPoint) return;
  ExploreFeedTracker.setFunnelSource(readVisitSource(query).funnelSource);
  ExploreFeedTracker.setUrl(entryPoint);
}
