import { createExploreEvents } from './createExploreEvents';
import { createExploreTracker } from './createExploreTracker';

/** Reports what travellers do on the page of a place. */
export const GeoLandingPageTracker = createExploreTracker({
  segmentTable: 'userExploreGeoLandingPage',
  complete: (event, { visitId, tab, trackingData }) => ({
    visitId,
    tab,
    ...trackingData,
    ...event,
  }),
});

export const geoLandingPageEvents = createExploreEvents(
  { trackingName: 'user.explore.geoLandingPage' },
  {
    geoLPEventVisit: 'GEO_LP_VISIT',
    geoLPTabClick: 'GEO_LP_TAB_CLICKED',
    geoLPEventBackToTop: 'GEO_LP_BACK_TO_TOP',
    geoLPEventSubmitButtonClicked: 'GEO_LP_SUBMIT_BUTTON_CLICKED',
    geoLPEventSubmitContentTypeClicked: 'GEO_LP_SUBMIT_CONTENT_TYPE_CLICKED',
    geoLPEndOfSession: 'GEO_LP_END_SESSION',
    // Whoever reads the events knows these two with their blanks.
    geoDiscoveryEventSectionClicked: 'GEO_LP_DISCOVERYPAGE_SECTION_CLICKED ',
    geoLPClickProductCTA: 'GEO_LP_CLICK_PRODUCT_CTA ',
    geoLPEventContentClicked: 'GEO_LP_CONTENT_CLICKED',
    geoLPClickHashtag: 'GEO_LP_CLICK_HASHTAG',
    geoLPClickMap: 'GEO_LP_CLICK_MAP',
    geoAddMyInterestClick: 'GEO_LP_MY_INTEREST_CLICKED',
    geoShareButtonClick: 'GEO_LP_SHARE_BUTTON_CLICKED',
  },
);
