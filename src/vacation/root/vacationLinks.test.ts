/*
 * Checks how links become pages along two ways: getVacationRoute, as for an opening of the root,
 * and openDeeplink with a mocked navigate, as for a press on a page. Where a link fits several
 * patterns the two ways take different rows: the web article link opens ArticleAll from the root
 * and Destination from a page. The last table checks the query that a link takes along when it
 * goes out through the host's openURL.
 */
import { callsTo } from '@host/testing/host';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import { getVacationRoute } from './getVacationRoute';
import { vacationDeepLinks } from './vacationDeepLinks';
import { createDestinationNavigationObject } from './vacationNavigation';

const WEB = 'https://www.quorvanta.com/en-id/destination';
const APP = 'quorvanta://destination';

/**
 * Takes the expected params from the builder itself, so these rows check which page, id and title
 * are chosen, not the builder's own param names.
 */
const destination = (id: string, title: string) =>
  createDestinationNavigationObject({ id, title }).params;
/**
 * Written out by hand, unlike the destinations. It holds no title: app and web links alike give a
 * landmark its id alone.
 */
const landmark = {
  bookmark_inventory_category: 'LANDMARK',
  bookmark_inventory_id: '77',
  vacationLandmarkPageLandmarkId: '77',
  trackNavpageName: 'LANDMARK_PAGE',
};
const details = { vacationDestinationDetailsPageGeoLocationId: '9' };
const region = { vacationLandingPageRegionId: '4' };

// Some rows differ by little. 'Landmark' with a capital is not the type 'landmark' and so opens a
// destination. The link /geo/details/123 has one segment too few for the details pattern, so
// 'details' is read as a title. Of two funnel names funnel_source wins, and funnel_id is joined to
// it: PUSH and 77 give PUSH.77. The point 106.8,-6.2 has a latitude above 90 and gives no
// pinpoint, though loc itself stays among the params.
test.each`
  link                                                                   | route                               | params
  ${`${APP}/geo/bali/123?funnel_source=PUSH&funnel_id=77&utm_source=x`}  | ${'Vacation/Destination'}           | ${{ ...destination('123', 'bali'), utm_source: 'x', vacationFunnelSource: 'PUSH.77' }}
  ${`${APP}/geo/bali/123?title=Ubud&funnelSource=a&funnel_source=b#top`} | ${'Vacation/Destination'}           | ${{ ...destination('123', 'bali'), title: 'Ubud', vacationFunnelSource: 'b' }}
  ${`${APP}/geo/bali/123?onBack=x&pinpoint=ab&funnelSource=a`}           | ${'Vacation/Destination'}           | ${{ ...destination('123', 'bali'), vacationFunnelSource: 'a' }}
  ${`${APP}/area/bali/5`}                                                | ${'Vacation/Destination'}           | ${destination('5', 'Destination')}
  ${`${APP}/landmark/monas/77/`}                                         | ${'Vacation/Landmark'}              | ${landmark}
  ${`${WEB}/indonesia/landmark/monas-77`}                                | ${'Vacation/Landmark'}              | ${landmark}
  ${`${WEB}/indonesia/Landmark/monas-77`}                                | ${'Vacation/Destination'}           | ${destination('77', 'monas')}
  ${`${WEB}/city/south-jakarta-99`}                                      | ${'Vacation/Destination'}           | ${destination('99', 'south-jakarta')}
  ${`${WEB}/details/indonesia/city/bali-9`}                              | ${'Vacation/Destination/Details'}   | ${details}
  ${`${APP}/geo/details/bali/9`}                                         | ${'Vacation/Destination/Details'}   | ${details}
  ${`${APP}/geo/details/123`}                                            | ${'Vacation/Destination'}           | ${destination('123', 'details')}
  ${'quorvanta://theme/asia/beach'}                                      | ${'Vacation/RegionTheme'}           | ${{ region: 'asia', theme: 'beach' }}
  ${`${APP}/continent/asia/4`}                                           | ${'Vacation/LandingPage'}           | ${region}
  ${`${WEB}/continent/asia/4`}                                           | ${'Vacation/LandingPage'}           | ${region}
  ${`${APP}/article`}                                                    | ${'Vacation/ArticleAll'}            | ${{}}
  ${`${APP}/article/bali/12`}                                            | ${'Vacation/ArticleAll'}            | ${{ vacationArticleGeoId: '12' }}
  ${`${WEB}/article/bali-123`}                                           | ${'Vacation/ArticleAll'}            | ${{}}
  ${`${APP}/search?query=bali`}                                          | ${'Vacation/RegionDestinationList'} | ${{ autoFocus: false, query: 'bali' }}
  ${`${WEB}/search`}                                                     | ${'Vacation/RegionDestinationList'} | ${{ autoFocus: false }}
  ${`${APP}/map?locale=id&loc=-6.2,106.8`}                               | ${'Vacation/DiscoveryMaps'}         | ${{ deeplinkUrl: `${APP}/map?locale=id&loc=-6.2,106.8`, pinpoint: ['-6.2', '106.8'], locale: 'id', loc: '-6.2,106.8' }}
  ${`${APP}/map?loc=106.8,-6.2`}                                         | ${'Vacation/DiscoveryMaps'}         | ${{ deeplinkUrl: `${APP}/map?loc=106.8,-6.2`, loc: '106.8,-6.2' }}
  ${`${APP}/map?loc=,`}                                                  | ${'Vacation/DiscoveryMaps'}         | ${{ deeplinkUrl: `${APP}/map?loc=,`, loc: ',' }}
  ${APP}                                                                 | ${'Vacation/LandingPage'}           | ${{}}
  ${undefined}                                                           | ${'Vacation/LandingPage'}           | ${{}}
`('$link opens $route', ({ link, route, params }) => {
  // toEqual passes over keys whose value is undefined, so params such as eventTrigger and
  // rankPosition need not be listed.
  expect(getVacationRoute({ rootTag: 1, deepLink: link })).toEqual({ routeName: route, params });
});

const open = (link: string) => {
  const navigate = jest.fn();
  vacationDeepLinks.openDeeplink(link, { navigate });
  // A page shows as the object given to navigate; where navigate was not called, the URL handed to
  // the host is read instead. The first call is the one that counts, so a call left over from an
  // earlier case would be mistaken for this one's.
  return navigate.mock.calls[0]?.[0] ?? callsTo('QVNDeeplink', 'openURL')[0][0];
};

test('a page opens places on top of itself, each one once, and the first fitting page', () => {
  expect(open(`${APP}/geo/Bali/5`)).toMatchObject({ key: '5-bali', params: { title: 'Bali' } });
  // The link's title does not reach the landmark builder, so the key ends in the default,
  // Landmark, and not in Monas.
  expect(open(`${APP}/landmark/Monas/77`)).toMatchObject({ key: '77-Landmark' });
  expect(open(`${WEB}/article/bali-123`)).toMatchObject({ routeName: 'Vacation/Destination' });
});

// $ID holds the place of the visit's id, which is known once a visit is open. A link that names a
// funnel_source already goes out as it came.
test.each`
  link                                                      | donor
  ${'quorvanta://hotel/5?a=1'}                              | ${'a=1&funnel_source=VACATION&funnel_id=$ID&contexts=%7B%22sourceHotelSearch%22%3A%22VACATION.$ID%22%7D'}
  ${'quorvanta://airport-transport'}                        | ${'funnel_source=VACATION&funnel_id=$ID&productType=VACATION.$ID'}
  ${'quorvanta://culinary'}                                 | ${'funnel_source=VACATION&funnel_id=$ID&eventTrigger=VACATION.$ID'}
  ${'quorvanta://vehicle-rental'}                           | ${'funnel_source=VACATION&funnel_id=$ID&eventTrigger=VACATION.$ID'}
  ${`${APP}/search`}                                        | ${'funnel_source=VACATION&funnel_id=$ID&funnelSource=VACATION.$ID'}
  ${'quorvanta://experience/1?funnel_source=Merchandising'} | ${'funnel_source=Merchandising'}
`('the application learns from $link who sends the visitor', ({ link, donor }) => {
  const closeVisit = VacationTrackingHandler.openVisit();
  const query = donor.replaceAll('$ID', VacationTrackingHandler.visitId);
  expect(open(link)).toBe(`${link.split('?')[0]}?${query}`);
  closeVisit();
});
