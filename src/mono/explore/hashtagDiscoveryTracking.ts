/*
 * Sets up the tracker and the events of the discovery page: `createExploreEvents` turns the map of
 * names into event makers, and the tracker adds the visit to what they make before it goes to its
 * Segment table.
 */
import { createExploreEvents } from './createExploreEvents';
import { createExploreTracker } from './createExploreTracker';

/** Reports what travellers do where hashtags are discovered. */
export const HashtagDiscoveryTracker = createExploreTracker({
  segmentTable: 'userExploreDiscoveryPage',
  // Later spreads win, so a key in `trackingData` replaces the same key of the event, and even
  // `visitId`.
  complete: (event, { visitId, trackingData }) => ({ ...event, visitId, ...trackingData }),
});

export const hashtagDiscoveryEvents = createExploreEvents(
  { trackingName: 'user.exploreDiscoveryPage' },
  {
    hashtagDiscoveryEventVisit: 'EXPLORE_DISCOVERYPAGE_VISIT',
    hashtagDiscoveryEndOfSession: 'EXPLORE_DISCOVERYPAGE_END_SESSION',
    // Whoever reads the events knows this one with its blank.
    hashtagDiscoveryEventSectionClicked: 'EXPLORE_DISCOVERYPAGE_SECTION_CLICKED ',
    hashtagDiscoveryEventContentClicked: 'EXPLORE_DISCOVERYPAGE_CONTENT_CLICKED',
    hashtagDiscoveryEventContentSeen: 'EXPLORE_DISCOVERYPAGE_SECTION_SEEN',
    hashtagDiscoveryEventPullToRefresh: 'EXPLORE_DISCOVERYPAGE_PULL_TO_REFRESH',
  },
);
