import { findRoute, type LinkRow } from '@/shared/links/findRoute';
import { DEEPLINK_SCHEME } from '@/shared/links/productWebSite';
import { qsToObject } from '@/shared/links/queryStringUtil';
import type { RootInitialProps, RouteData } from '@/shared/navigation/types';
import {
  DEEPLINK_ARTICLE_DETAIL_PREFIX,
  NAVIGATION_PARAM_QUERY_STRING,
  ROUTE_ABOUT_SCREEN,
  ROUTE_ARTICLE_DETAIL,
  ROUTE_EMPTY_STATE_FOLLOWING_PAGE,
  ROUTE_EXPLORE_STORY_FEED,
  ROUTE_GEO_COUNTRY_LANDING_PAGE,
  ROUTE_GEO_LANDMARK_LANDING_PAGE,
  ROUTE_GEO_REGION_LANDING_PAGE,
  ROUTE_HASHTAG_CUSTOMIZE_PREFERENCE_PAGE,
  ROUTE_HASHTAG_DISCOVERY_PAGE,
  ROUTE_HASHTAG_LANDING_PAGE,
  ROUTE_ORVEL_CATEGORY_PAGE,
  ROUTE_ORVEL_HOMEPAGE,
  ROUTE_ORVEL_SEARCH_RESULT_PAGE,
  ROUTE_PREVIEW_VD_PAGE,
  ROUTE_PROMO_DETAIL,
} from './userRouteNames';

type RouteBuilder = LinkRow[1];

/** Opens a screen with the link itself and with what the link's path names. */
const open =
  (routeName: string): RouteBuilder =>
  (url, params) => ({ routeName, params: { ...params, url } });

/** The same, for the web form of a link, whose host and locale say nothing. */
const openWebForm =
  (routeName: string): RouteBuilder =>
  (url, { 0: _host, locale: _locale, ...params }) => ({ routeName, params: { ...params, url } });

/** The app link that a web address stands for: the address from this part of its path on. */
const toAppLink = (address: string, part: RegExp) =>
  DEEPLINK_SCHEME + address.slice(address.search(part));

const openHomepage: RouteBuilder = () => ({ routeName: ROUTE_ORVEL_HOMEPAGE, params: {} });

/** Nothing where the link has no keyword; an empty one where it only names it. */
function getKeyword(link: string): string | null {
  const [, pair] = /[?&](q(?:=[^&]*)?)(?=&|$)/.exec(link) ?? [];
  return pair ? qsToObject(`?${pair}`).q : null;
}

const openSearchResults: RouteBuilder = (link) => ({
  routeName: ROUTE_ORVEL_SEARCH_RESULT_PAGE,
  params: { q: getKeyword(link) },
});

const openPromo = (url: string, promoId?: string): RouteData => ({
  routeName: ROUTE_PROMO_DETAIL,
  params: { promoId, url, title: '' },
});

const STORY_FEED = `${DEEPLINK_ARTICLE_DETAIL_PREFIX}stories/feed/explore-feed`;

const openArticle = (url: string): RouteData => ({
  routeName: url.split('?', 1)[0] === STORY_FEED ? ROUTE_EXPLORE_STORY_FEED : ROUTE_ARTICLE_DETAIL,
  params: { url },
});

/** Which screen a link opens. Web patterns fit app links too, so the first fitting row counts. */
export const getUserNavigationFromUrl: readonly LinkRow[] = [
  ['quorvanta://cms/vd/destination/article/:title/:id', openArticle],
  [
    '(.*)/:locale*/cms/vd/destination/article/:title/:id',
    (link) => openArticle(toAppLink(link, /cms\/vd\/destination/i)),
  ],
  ['quorvanta://(promo|promotion)/:promoId', (link, { promoId }) => openPromo(link, promoId)],
  ['quorvanta://explore', openHomepage],
  ['quorvanta://explore/search', openSearchResults],
  [
    'quorvanta://explore/(activities|destinations|culinary|tips|health|news)',
    (_, { 0: category }) => ({ routeName: ROUTE_ORVEL_CATEGORY_PAGE, params: { category } }),
  ],
  [
    '(.*)/:locale*/promotion/:promoId',
    (link, { promoId }) =>
      openPromo(`quorvanta://promo/${link.replace(/^.*?\/promotion\//i, '')}`, promoId),
  ],
  ['(.*)/:locale*/explore', openHomepage],
  ['(.*)/:locale*/explore/tags', openWebForm(ROUTE_HASHTAG_LANDING_PAGE)],
  ['(.*)/:locale*/explore/search', openSearchResults],
  ['quorvanta://explore/tags', open(ROUTE_HASHTAG_LANDING_PAGE)],
  ['quorvanta://explore/discovery', open(ROUTE_HASHTAG_DISCOVERY_PAGE)],
  ['quorvanta://explore/preference', open(ROUTE_HASHTAG_CUSTOMIZE_PREFERENCE_PAGE)],
  ['quorvanta://explore/following', open(ROUTE_EMPTY_STATE_FOLLOWING_PAGE)],
  ['quorvanta://explore/geo/country/:geoId', open(ROUTE_GEO_COUNTRY_LANDING_PAGE)],
  ['quorvanta://explore/geo/landmark/:landmarkId', open(ROUTE_GEO_LANDMARK_LANDING_PAGE)],
  ['quorvanta://explore/geo/region/:geoId', open(ROUTE_GEO_REGION_LANDING_PAGE)],
  ['(.*)/:locale*/explore/geo/country/:geoId', openWebForm(ROUTE_GEO_COUNTRY_LANDING_PAGE)],
  ['(.*)/:locale*/explore/geo/landmark/:landmarkId', openWebForm(ROUTE_GEO_LANDMARK_LANDING_PAGE)],
  ['(.*)/:locale*/explore/geo/region/:geoId', openWebForm(ROUTE_GEO_REGION_LANDING_PAGE)],
  ['quorvanta://explore/preview/:toolName/:id', open(ROUTE_PREVIEW_VD_PAGE)],
  ['quorvanta://explore/:productName/:title/:id', openArticle],
  [
    '(.*)/:locale*/explore/:productName/:title/:id',
    (link) => openArticle(toAppLink(link, /explore\//i)),
  ],
  [
    '(.*)/:locale*/explore/:category',
    (_, { category }) => ({ routeName: ROUTE_ORVEL_CATEGORY_PAGE, params: { category } }),
  ],
];

const about: RouteData = { routeName: ROUTE_ABOUT_SCREEN, params: { title: 'About' } };

/** The first screen of an opening. */
export function getUserRoute({ deepLink }: RootInitialProps): RouteData {
  if (typeof deepLink !== 'string') return about;
  const [link] = deepLink.split('#', 1);
  const { routeName, params } = findRoute(link, getUserNavigationFromUrl) ?? about;
  return { routeName, params: { ...params, [NAVIGATION_PARAM_QUERY_STRING]: qsToObject(link) } };
}
