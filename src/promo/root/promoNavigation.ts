import { findRoute, type LinkRow } from '@/shared/links/findRoute';
import { qsToObject } from '@/shared/links/queryStringUtil';
import type { RootInitialProps, RouteData } from '@/shared/navigation/types';
import {
  NAVIGATION_PARAM_QUERY_STRING,
  ROUTE_PROMO_CATEGORY,
  ROUTE_PROMO_DETAIL,
  ROUTE_PROMO_LANDING,
  ROUTE_PROMO_SEARCH,
} from './promoRouteNames';

const DEEPLINK_PROMO_LANDING = 'quorvanta://(promo|promotion)';
const WEB_URL_PROMO_LANDING = '(.*)/:locale*/promotion';
const DEEPLINK_PROMO_SEARCH = 'quorvanta://(promo|promotion)/l/search';
const WEB_URL_PROMO_SEARCH = '(.*)/:locale*/promotion/l/search';
const DEEPLINK_PROMO_CATEGORY = 'quorvanta://(promo|promotion)/l/:category';
const WEB_URL_PROMO_CATEGORY = '(.*)/:locale*/promotion/l/:category';
const DEEPLINK_PROMO_DETAIL = 'quorvanta://(promo|promotion)/:promoId';
const WEB_URL_PROMO_DETAIL = '(.*)/:locale*/promotion/:promoId';

export const promoLandingNavigationObject = ({ url }: { url?: string }): RouteData => ({
  routeName: ROUTE_PROMO_LANDING,
  params: { deepLink: url },
});

export const promoSearchNavigationObject = (url: string): RouteData => ({
  routeName: ROUTE_PROMO_SEARCH,
  params: { url },
});

export const promoCategoryNavigationObject = ({
  categoryId,
  url,
}: {
  categoryId?: string;
  url: string;
}): RouteData => ({ routeName: ROUTE_PROMO_CATEGORY, params: { url, categoryId } });

export const promoDetailNavigationObject = ({
  promoId,
  url,
}: {
  promoId?: string;
  url: string;
}): RouteData => ({ routeName: ROUTE_PROMO_DETAIL, params: { promoId, url, title: '' } });

/** The app link of a promotion's web page, so that its screen always gets an app link. */
const toPromoLink = (address: string) =>
  `quorvanta://promo/${address.replace(/^.*?\/promotion\//i, '')}`;

/**
 * Which screen a link opens. The first fitting row counts: the search is also a category by its pattern, and the
 * web patterns fit app links too.
 */
export const getPromoNavigationFromUrl: readonly LinkRow[] = [
  [DEEPLINK_PROMO_SEARCH, promoSearchNavigationObject],
  [WEB_URL_PROMO_SEARCH, promoSearchNavigationObject],
  [
    DEEPLINK_PROMO_CATEGORY,
    (url, { category }) => promoCategoryNavigationObject({ categoryId: category, url }),
  ],
  [
    WEB_URL_PROMO_CATEGORY,
    (url, { category }) => promoCategoryNavigationObject({ categoryId: category, url }),
  ],
  [DEEPLINK_PROMO_DETAIL, (url, { promoId }) => promoDetailNavigationObject({ promoId, url })],
  [
    WEB_URL_PROMO_DETAIL,
    (address, { promoId }) => promoDetailNavigationObject({ promoId, url: toPromoLink(address) }),
  ],
  [DEEPLINK_PROMO_LANDING, (url) => promoLandingNavigationObject({ url })],
  [WEB_URL_PROMO_LANDING, (url) => promoLandingNavigationObject({ url })],
];

/** The first screen of an opening, which also learns what the link's query says. */
export function getPromoRoute({ deepLink }: RootInitialProps): RouteData {
  const [link] = String(deepLink ?? 'quorvanta://promotion').split('#', 1);
  const { routeName, params } =
    findRoute(link, getPromoNavigationFromUrl) ?? promoLandingNavigationObject({ url: deepLink });
  return { routeName, params: { ...params, [NAVIGATION_PARAM_QUERY_STRING]: qsToObject(link) } };
}
