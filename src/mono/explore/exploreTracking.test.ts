import { host } from '@host/testing/host';
import { ExploreFeedTracker, exploreFeedEvents } from './exploreFeedTracking';
import { GeoLandingPageTracker, geoLandingPageEvents } from './geoLandingPageTracking';
import { HashtagDiscoveryTracker, hashtagDiscoveryEvents } from './hashtagDiscoveryTracking';
import { HashtagLandingPageTracker, hashtagLandingPageEvents } from './hashtagLandingPageTracking';

const pages = [
  [
    'the feed',
    ExploreFeedTracker,
    exploreFeedEvents.exploreFeedTabClick,
    { trackingName: 'user.exploreFeed.frontEnd', uiVersion: 'masonry', tab: 'Top', url: 'feed' },
  ],
  [
    'hashtags to discover',
    HashtagDiscoveryTracker,
    hashtagDiscoveryEvents.hashtagDiscoveryEventVisit,
    { trackingName: 'user.exploreDiscoveryPage', tab: 'pressed', url: 'link' },
  ],
  [
    'a hashtag',
    HashtagLandingPageTracker,
    hashtagLandingPageEvents.hashtagLPTabClick,
    { trackingName: 'user.hashtagLandingPage', uiVersion: 'masonry', tab: 'pressed', url: 'event' },
  ],
  [
    'a place',
    GeoLandingPageTracker,
    geoLandingPageEvents.geoLPTabClick,
    { trackingName: 'user.explore.geoLandingPage', tab: 'pressed', url: 'event' },
  ],
] as const;

test.each(pages)('events of %s carry what is known of the visit', (_, tracker, build, expected) => {
  tracker.generateVisitId();
  tracker.setCurrentTab('Top');
  tracker.setUiVersion('masonry');
  tracker.setTrackingData({ url: 'link' });
  ExploreFeedTracker.setUrl('feed');
  tracker.track(build({ tab: 'pressed', url: 'event', filter: [{ value: 'food' }] }));

  const [segment, event] = host.events;
  const record = {
    ...expected,
    visitId: tracker.getVisitId(),
    filter: '[{"value":"food"}]',
    eventAction: expect.any(String),
  };
  expect(segment).toMatchObject({ kind: 'segment', properties: record });
  expect(event).toMatchObject({ name: expected.trackingName, properties: record });
});
