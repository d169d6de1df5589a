/*
 * Sets up the tracker and the event makers of the hashtag page. The tracker is created first,
 * because the events are given its `getUiVersion`.
 */
import { createExploreEvents } from './createExploreEvents';
import { createExploreTracker } from './createExploreTracker';

/** Reports what travellers do on the page of a hashtag, and in the posts of a place. */
export const HashtagLandingPageTracker = createExploreTracker({
  segmentTable: 'userHashtagLandingPage',
  // The event is spread last and wins: one that carries its own `tab` keeps it, while the others
  // get the tab the tracker holds. `trackingData` in turn wins over `visitId` and `tab`.
  complete: (event, { visitId, tab, trackingData }) => ({
    visitId,
    tab,
    ...trackingData,
    ...event,
  }),
});

export const hashtagLandingPageEvents = createExploreEvents(
  { trackingName: 'user.hashtagLandingPage', getUiVersion: HashtagLandingPageTracker.getUiVersion },
  {
    hashtagLPEventVisit: 'HASHTAG_LP_VISIT',
    hashtagLPEndOfSession: 'HASHTAG_LP_END_SESSION',
    hashtagLPEventBackToTop: 'HASHTAG_LP_BACK_TO_TOP',
    hashtagLPEventContentClicked: 'HASHTAG_LP_CONTENT_CLICKED',
    hashtagLPEventContentSeen: 'HASHTAG_LP_CONTENT_SEEN',
    hashtagLPContentScroll: 'HASHTAG_LP_CONTENT_SCROLL',
    hashtagLPEventPullToRefresh: 'HASHTAG_LP_PULL_TO_REFRESH',
    hashtagLPTabClick: 'HASHTAG_LP_TAB_CLICK',
    hashtagLPEventSubmitButtonClicked: 'HASHTAG_LP_SUBMIT_BUTTON_CLICKED',
    hashtagLPEventSubmitContentTypeClicked: 'HASHTAG_LP_SUBMIT_CONTENT_TYPE_CLICKED',
    hashtagAddMyInterestClick: 'HASHTAG_LP_MY_INTEREST_BUTTON_CLICKED',
    hashtagShareButtonClick: 'HASHTAG_LP_SHARE_BUTTON_CLICKED',
  },
);
