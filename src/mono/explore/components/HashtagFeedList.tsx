/*
 * Shows the pages of a feed as a masonry list inside a collapsing scene and tracks what happens to
 * them. `useMasonryPages` turns pages and `renderCard` into list props, and `useCollapsingScene`
 * adds the scroll props and the ref. Cards report their visibility to `look`, which tracks seen
 * posts in batches. A press on a post, or leaving the app while this scene is shown, also ends the
 * tracked session.
 */
import { type ComponentType, type Ref, use, useCallback, useEffect, useRef } from 'react';
import { Animated, type FlatListProps } from 'react-native';
import { withVisibilityRootMonitor } from '@/platform/visibility/withVisibilityRootMonitor';
import { createContentEntry } from '../createContentEntry';
import type { ExploreFeedItem } from '../exploreItems';
import {
  hashtagLandingPageEvents as events,
  HashtagLandingPageTracker,
} from '../hashtagLandingPageTracking';
import type { FeedPage, PagedFeed } from '../usePagedFeed';
import { CollapsingSceneContext, useCollapsingScene } from './collapsingScene';
import { ExploreFeedItemView } from './ExploreFeedItemView';
import { ExploreLoginPrompt } from './ExploreLoginPrompt';
import { MasonryFooter } from './MasonryFooter';
import type { MasonryCardProps } from './MasonryPage';
import { useAppLeave } from './useAppLeave';
import { useAutoplay } from './useAutoplay';
import { useMasonryPages } from './useMasonryPages';
import { createSeenBatch, useSeenContent } from './useSeenContent';

const FIRST_LOOK = 4000;
const LEAVING = ['background', 'inactive'] as const;
/**
 * Made once for the module, so all lists of this kind share one batch, also when two tabs are
 * mounted together.
 */
const seenBatch = createSeenBatch();

/**
 * Wrapped outside the component: a wrapper made at render would be a new type each time, and React
 * would mount the list anew.
 */
const MonitoredList = withVisibilityRootMonitor(
  Animated.FlatList as ComponentType<FlatListProps<FeedPage<ExploreFeedItem>>>,
);

const { track, getVisitId, setUiVersion } = HashtagLandingPageTracker;

interface HashtagFeedListProps {
  feed: PagedFeed<ExploreFeedItem>;
  /** Others see the first page only. */
  isLoggedIn: boolean;
}

/** The posts of a hashtag or a place, in a scene of its page. */
export function HashtagFeedList({ feed, isLoggedIn }: HashtagFeedListProps) {
  const { listByPage, isLoading, isFailedFetchFeeds, abTestConfig } = feed;
  const autoplay = useAutoplay();
  // Counts pages, not posts: a first page without items counts as well.
  const hasPosts = listByPage.length > 0;
  const cardStyle = abTestConfig?.explore_feed_card_style;
  // Runs again only when the style changes. While the config is missing, the tracker's version is
  // left untouched.
  useEffect(() => {
    if (cardStyle) setUiVersion(cardStyle);
  }, [cardStyle]);

  const look = useSeenContent({
    batch: seenBatch,
    firstLook: FIRST_LOOK,
    isReady: hasPosts && !isLoading,
    onSeen: (content) =>
      track(
        events.hashtagLPEventContentSeen({
          content,
          section: 'FEED',
          externalVisitId: getVisitId(),
        }),
      ),
  });
  // The list of another tab may be there, too.
  const isShown = use(CollapsingSceneContext)?.isShown;
  // Outside a collapsing scene `isShown` is undefined, and nothing is reported.
  useAppLeave(LEAVING, () => isShown && endSession('MOVE_TO_BACKGROUND'));

  // Must keep its identity between renders, because the memoised pages redraw all their cards when
  // it changes.
  const renderCard = useCallback(
    ({ item, index, offset }: MasonryCardProps) => {
      // Counts across pages: with 10 posts in the pages before, index 3 gives 13. In a kept page
      // `offset` is not a number, and neither is the sum.
      const contentPosition = offset + index;
      return (
        <ExploreFeedItemView
          item={item}
          autoplay={autoplay}
          onItemPressed={({ deeplink }) => {
            const entry = createContentEntry(item, {
              contentPosition,
              contentDestination: deeplink,
            });
            // The end of the session is tracked before the click that caused it.
            endSession('NAVIGATE_TO_STORY');
            track(
              events.hashtagLPEventContentClicked({
                content: [entry],
                section: 'FEED',
                externalVisitId: getVisitId(),
              }),
            );
          }}
          onVisibilityChanged={(isVisible, _, duration) =>
            look.add(createContentEntry(item, { contentPosition, duration }), isVisible)
          }
        />
      );
    },
    [autoplay, look],
  );
  // `resetGaps` is taken out here so that it isn't spread onto the list as a prop.
  const { resetGaps, ...masonry } = useMasonryPages({ pages: listByPage, renderCard });

  const latestDragEnd = useRef(0);
  const { ref, ...scene } = useCollapsingScene((offset) => {
    // Compared with the offset of the last call, beginning at 0: 300 gives DOWN, then 120 gives
    // UP. An unchanged offset counts as UP.
    const scrollDirection = offset > latestDragEnd.current ? 'DOWN' : 'UP';
    latestDragEnd.current = offset;
    track(
      events.hashtagLPContentScroll({
        section: 'FEED',
        scrollDirection,
        externalVisitId: getVisitId(),
      }),
    );
  });
  const refresh = () => {
    resetGaps();
    feed.refetch();
    track(events.hashtagLPEventPullToRefresh());
  };

  // `refreshing` stays false, so loading shows in the footer alone. Without a login `onEndReached`
  // is undefined, and scrolling down fetches nothing more.
  return (
    <MonitoredList
      {...masonry}
      {...scene}
      forwardedRef={ref as Ref<never>}
      onEndReached={isLoggedIn ? feed.fetchNextPage : undefined}
      refreshing={false}
      onRefresh={refresh}
      ListFooterComponent={
        <MasonryFooter
          isLoading={isLoading}
          onRetry={hasPosts && isFailedFetchFeeds ? feed.retry : undefined}
        >
          {hasPosts && !isLoading && <ExploreLoginPrompt isLoggedIn={isLoggedIn} />}
        </MasonryFooter>
      }
    />
  );
}

const endSession = (sessionEndReason: string) =>
  track(events.hashtagLPEndOfSession({ sessionEndReason, externalVisitId: getVisitId() }));
