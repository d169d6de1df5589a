import { getUserRoute } from './userNavigation';
import * as routeNames from './userRouteNames';
import { userScreenMap } from './userScreenMap';

const WEB = 'https://www.quorvanta.com';
const about = { title: 'About' };

test.each`
  link                                                              | route                                         | params
  ${'quorvanta://explore'}                                          | ${'ORVEL/HOMEPAGE'}                           | ${{}}
  ${'quorvanta://explore/?funnel_source=push&funnel_id=7'}          | ${'ORVEL/HOMEPAGE'}                           | ${{ queryString: { funnel_source: 'push', funnel_id: '7' } }}
  ${`${WEB}/en-id/explore`}                                         | ${'ORVEL/HOMEPAGE'}                           | ${{}}
  ${'quorvanta://explore/search?a=1&q=nusa+dua%26&q=x#top'}         | ${'ORVEL/HOMEPAGE/SEARCH/RESULT'}             | ${{ q: 'nusa dua&', queryString: { a: '1', q: 'x' } }}
  ${`${WEB}/en-id/explore/search?q=50%`}                            | ${'ORVEL/HOMEPAGE/SEARCH/RESULT'}             | ${{ q: '50%', queryString: { q: '50%' } }}
  ${'quorvanta://explore/search?q'}                                 | ${'ORVEL/HOMEPAGE/SEARCH/RESULT'}             | ${{ q: '', queryString: { q: '' } }}
  ${'quorvanta://explore/search?quick=1'}                           | ${'ORVEL/HOMEPAGE/SEARCH/RESULT'}             | ${{ q: null, queryString: { quick: '1' } }}
  ${'quorvanta://explore/Culinary'}                                 | ${'ORVEL/HOMEPAGE/CATEGORY'}                  | ${{ category: 'Culinary' }}
  ${`${WEB}/en-id/explore/discovery/`}                              | ${'ORVEL/HOMEPAGE/CATEGORY'}                  | ${{ category: 'discovery' }}
  ${'quorvanta://explore/discovery'}                                | ${'EXPLORE/HASHTAG-DISCOVERY-PAGE'}           | ${{ url: 'quorvanta://explore/discovery' }}
  ${'quorvanta://explore/preference'}                               | ${'EXPLORE/HASHTAG-PREFERENCE-PAGE'}          | ${{ url: 'quorvanta://explore/preference' }}
  ${'quorvanta://explore/following'}                                | ${'EXPLORE/ROUTE_EMPTY_STATE_FOLLOWING_PAGE'} | ${{ url: 'quorvanta://explore/following' }}
  ${'quorvanta://explore/tags'}                                     | ${'EXPLORE/HASHTAG-LANDING-PAGE'}             | ${{ url: 'quorvanta://explore/tags' }}
  ${'quorvanta://explore/geo/landmark/55#top'}                      | ${'EXPLORE/ROUTE_GEO_LANDMARK_LANDING_PAGE'}  | ${{ landmarkId: '55', url: 'quorvanta://explore/geo/landmark/55' }}
  ${`${WEB}/th-th/explore/geo/region/9`}                            | ${'EXPLORE/ROUTE_GEO_REGION_LANDING_PAGE'}    | ${{ geoId: '9', url: `${WEB}/th-th/explore/geo/region/9` }}
  ${'quorvanta://explore/preview/orvel/abc'}                        | ${'EXPLORE/PREVIEW'}                          | ${{ id: 'abc', toolName: 'orvel', url: 'quorvanta://explore/preview/orvel/abc' }}
  ${'quorvanta://explore/preview/orvel'}                            | ${'core/about'}                               | ${about}
  ${'quorvanta://explore/stories/feed/explore-feed?a=1'}            | ${'EXPLORE/STORY-FEED'}                       | ${{ url: 'quorvanta://explore/stories/feed/explore-feed?a=1', queryString: { a: '1' } }}
  ${'quorvanta://explore/stories/feed/other'}                       | ${'ORVEL/ARTICLE-DETAIL'}                     | ${{ url: 'quorvanta://explore/stories/feed/other' }}
  ${`${WEB}/id-id/explore/travel-tips/some-title/123?utm_source=a`} | ${'ORVEL/ARTICLE-DETAIL'}                     | ${{ url: 'quorvanta://explore/travel-tips/some-title/123?utm_source=a', queryString: { utm_source: 'a' } }}
  ${`${WEB}/en-id/cms/vd/destination/article/t/9`}                  | ${'ORVEL/ARTICLE-DETAIL'}                     | ${{ url: 'quorvanta://cms/vd/destination/article/t/9' }}
  ${`${WEB}/en-id/promotion/77`}                                    | ${'PROMO/PROMO-DETAIL'}                       | ${{ promoId: '77', title: '', url: 'quorvanta://promo/77' }}
  ${'quorvanta://promotion/123'}                                    | ${'PROMO/PROMO-DETAIL'}                       | ${{ promoId: '123', title: '', url: 'quorvanta://promotion/123' }}
  ${'quorvanta://flight'}                                           | ${'core/about'}                               | ${about}
`('$link opens $route', ({ link, route, params }) => {
  expect(getUserRoute({ rootTag: 1, deepLink: link })).toEqual({
    routeName: route,
    params: { queryString: {}, ...params },
  });
});

test('without a link the root tells about the app, which it also does for links without a screen', () => {
  expect(getUserRoute({ rootTag: 1 })).toEqual({ routeName: 'core/about', params: about });
  expect(Object.keys(userScreenMap)[0]).toBe('core/about');
});

test('every route but that of promotions has a screen', () => {
  const routes = Object.entries(routeNames).filter(
    ([name]) => name.startsWith('ROUTE_') && name !== 'ROUTE_PROMO_DETAIL',
  );
  expect(Object.keys(userScreenMap).sort()).toEqual(routes.map(([, route]) => route).sort());
});
