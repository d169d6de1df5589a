import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { createContentEntry } from '../createContentEntry';
import { exploreAttributionConstants } from '../exploreAttributionConstants';
import {
  ExploreFeedTracker,
  exploreFeedEvents as events,
  sendExploreTracking,
} from '../exploreFeedTracking';
import type { ExploreFeedItem, TopicFilter } from '../exploreItems';
import type { MasonryCardProps } from './MasonryPage';
import { createSeenBatch, useSeenContent } from './useSeenContent';

const FIRST_LOOK = 6000;
/** Until the backend is told of a press, in milliseconds. */
const REPORT_DELAY = 2000;
/** How many posts beside a pressed one are told with it. */
const NEIGHBOURS = 4;

const seenBatch = createSeenBatch();
const { track, getVisitId } = ExploreFeedTracker;

interface FeedReportsOptions {
  topics: TopicFilter[];
  /** Whether there are posts to look at. */
  isReady: boolean;
}

/** Tells what was seen and pressed in a tab of the feed. */
export function useFeedReports({ topics, isReady }: FeedReportsOptions) {
  const latestTopics = useLatest(topics);
  const look = useSeenContent({
    batch: seenBatch,
    firstLook: FIRST_LOOK,
    isReady,
    onSeen: (content) =>
      track(
        events.exploreFeedEventContentSeen({
          filter: latestTopics.current,
          section: 'FEED',
          content,
          externalVisitId: getVisitId(),
        }),
      ),
  });
  const topicNames = topics.map(({ value }) => value).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: other topics bring other posts
  useEffect(() => look.restart(), [topicNames, look]);

  const [{ timers, ...reports }] = useState(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    return {
      timers,
      reportVisibility(
        { item, index, offset }: MasonryCardProps,
        isVisible: boolean,
        duration: number,
      ) {
        const entry = createContentEntry(item, { contentPosition: offset + index, duration });
        look.add(entry, isVisible);
      },
      /** `pressed` is the post with the link that opens. */
      reportPress(card: MasonryCardProps, pressed: ExploreFeedItem) {
        const impressions = findNeighbours(card);
        const entry = createContentEntry(pressed, { contentPosition: card.offset + card.index });
        track(
          events.exploreFeedEventContentClicked({
            filter: latestTopics.current,
            content: [entry],
            impressions,
            section: 'FEED',
            externalVisitId: getVisitId(),
          }),
        );
        ExploreFeedTracker.trackAdjust({
          payload: {
            dm_event_name: exploreAttributionConstants.EVENT_NAME.CLICK_FEED_EVENT_NAME,
            dm_destination_city: pressed.geo,
          },
          config: { trackingName: exploreAttributionConstants.PAGE_TOKEN.getClickFeedToken() },
        });
        const timer = setTimeout(() => {
          timers.delete(timer);
          const itemId = pressed.id;
          sendExploreTracking({ eventType: 'CLICK', itemId, timestamp: Date.now(), impressions });
        }, REPORT_DELAY);
        timers.add(timer);
      },
    };
  });
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return reports;
}

/** The posts around one in its own page: two before it where there are so many, and the rest behind it. */
function findNeighbours({ page: { items }, index, offset }: MasonryCardProps): string[] {
  if (Number.isNaN(offset)) return [];
  const before = items.slice(Math.max(index - NEIGHBOURS / 2, 0), index);
  const after = items.slice(index + 1, index + 1 + NEIGHBOURS - before.length);
  return [...before, ...after].map(({ id }) => id);
}
