/*
 * Puts the header with its offer and topics above the posts, and below it the people to follow
 * once the feed has something to go by. All data comes from `feed` and the topic props; the
 * component keeps no state. Presses go two ways: a topic is toggled by the owner and tracked here,
 * while presses on people are only tracked, with the visit id added.
 */
import type { ComponentType } from 'react';
import type { FollowRecommendation } from '../exploreFeedApi';
import { ExploreFeedTracker, exploreFeedEvents as events } from '../exploreFeedTracking';
import type { TopicFilter } from '../exploreItems';
import type { useExploreFeed } from '../useExploreFeed';
import { ExploreFeedListHeader } from './ExploreFeedListHeader';

const { track, getVisitId } = ExploreFeedTracker;

/** Told from where in explore somebody was pressed, and whom it concerns. */
export type OnPersonPressed = (activeTab: string, attribute: Record<string, unknown>) => void;

/**
 * What `FeedListTop` hands to the component that it gets as `Recommendations`.
 */
export interface FollowRecommendationProps {
  followingRecommendation: FollowRecommendation;
  followingCount: number;
  isLoggedIn: boolean;
  /** A row above posts, or all that there is to see. */
  type?: 'horizontal' | 'vertical';
  onProfileClick?: OnPersonPressed;
  onFollowClick?: OnPersonPressed;
}

interface FeedListTopProps {
  feed: ReturnType<typeof useExploreFeed>;
  isLoggedIn: boolean;
  filters: TopicFilter[];
  selectedFilters: TopicFilter[];
  areFiltersLoading?: boolean;
  /**
   * May be left out; a press on a topic is then still tracked.
   */
  toggleSelectedFilter?: (filter: TopicFilter) => void;
  Recommendations?: ComponentType<FollowRecommendationProps>;
}

/** What stands above the posts of a tab: offers, topics, and people to follow. */
export function FeedListTop({
  feed,
  isLoggedIn,
  toggleSelectedFilter,
  Recommendations,
  ...topics
}: FeedListTopProps) {
  const { cursor, isLoading, feedItemsPage, followingRecommendation } = feed;
  const { recommendedUsers } = followingRecommendation;
  // False only while the first page loads. A missing cursor becomes NaN, which is not above 0, so
  // loading hides the recommendations; with cursor 20 they stay during later loads.
  const hasBegun = !isLoading || Number(cursor) > 0;
  // Looks at the first page alone. Without posts there, the recommendations take the vertical
  // form, as they do when the list of users is empty.
  const hasPosts = Boolean(feedItemsPage[0]?.items.length);
  // The offer above the topics comes with the posts, and would move them under a finger.
  const areTopicsEarly = topics.filters.length > 0 && !feed.pageData && !feed.isFailedFetchFeeds;

  // Takes the event name first and returns the handler, so both kinds of press share one way of
  // tracking. The visit id is read at the press, not at render.
  const report =
    (event: 'exploreFeedProfileClick' | 'exploreFeedFollowProfileClick'): OnPersonPressed =>
    (activeTab, attribute) =>
      track(events[event]({ externalVisitId: getVisitId(), activeTab, attribute }));

  // The early override is spread after `topics`, so its empty `filters` and its loading flag win
  // over the real ones.
  return (
    <>
      <ExploreFeedListHeader
        {...topics}
        {...(areTopicsEarly && { filters: [], areFiltersLoading: true })}
        merchandising={feed.pageData?.merchandising}
        isLoading={isLoading && !cursor}
        onFilterPressed={(filter) => {
          // The choice changes before the press is tracked.
          toggleSelectedFilter?.(filter);
          track(events.exploreFeedEventFilterClicked({ filter }));
        }}
        onFilterViewableChanged={(filter, action) =>
          track(
            events.exploreFeedEventFilterSwipe({
              filter,
              ...(action && { filterAction: action }),
            }),
          )
        }
      />
      {Recommendations && recommendedUsers && hasBegun && (
        <Recommendations
          followingRecommendation={followingRecommendation}
          followingCount={feed.followingCount}
          isLoggedIn={isLoggedIn}
          type={recommendedUsers.length > 0 && hasPosts ? 'horizontal' : 'vertical'}
          onProfileClick={report('exploreFeedProfileClick')}
          onFollowClick={report('exploreFeedFollowProfileClick')}
        />
      )}
    </>
  );
}
