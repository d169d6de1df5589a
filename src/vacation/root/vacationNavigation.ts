/*
 * Builds what navigate takes for the pages of vacation, and maps link patterns to these builders.
 * A fitting row's handler gets the link and the parameters its pattern names, and returns the
 * route name, the params and, for places, a key. The same table serves links that open the root
 * and links pressed on a page, so the order of its rows decides what an ambiguous link opens. Code
 * that calls the builders directly can add tracking values, which the link handlers leave out.
 */
import {
  BOOKMARK_INVENTORY_TYPE_DESTINATION,
  BOOKMARK_INVENTORY_TYPE_LANDMARK,
  NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY,
  NAVIGATION_PARAMS_BOOKMARK_INVENTORY_ID,
} from '@/saved-items/bookmarkConstants';
import type { LinkRow } from '@/shared/links/findRoute';
import { qsToObject } from '@/shared/links/queryStringUtil';
import type { RouteData } from '@/shared/navigation/types';
import {
  NAVIGATION_PARAM_VACATION_ARTICLE_GEO_ID,
  NAVIGATION_PARAM_VACATION_DESTINATION_DETAILS_PAGE_GEO_LOCATION_ID,
  NAVIGATION_PARAM_VACATION_DESTINATION_PAGE_GEO_LOCATION_ID,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_GEO_LOCATION_ID,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_HIDE_CTA,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_IMAGE_URL,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_SOURCE,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_TITLE,
  NAVIGATION_PARAM_VACATION_LANDING_PAGE_REGION_ID,
  NAVIGATION_PARAM_VACATION_LANDMARK_PAGE_LANDMARK_ID,
} from '@/vacation/shared/vacationConstants';
import {
  PARAM_TRACK_NAV_pageName,
  TRIGGER_DESTINATION_PAGE,
  TRIGGER_LANDMARK_PAGE,
} from '@/vacation/shared/vacationTrackingEvents';
import {
  ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE,
  ROUTE_VACATION_DESTINATION,
  ROUTE_VACATION_DESTINATION_DETAILS,
  ROUTE_VACATION_DESTINATION_IMAGE_GALLERY_PAGE,
  ROUTE_VACATION_LANDING_PAGE,
  ROUTE_VACATION_LANDMARK,
  ROUTE_VACATION_REGION_DESTINATION_LIST_PAGE,
  ROUTE_VACATION_REGION_THEME_PAGE,
  ROUTE_VACATION_STANDALONE_MAP,
} from './vacationRouteNames';

/** What `navigation.navigate` takes to open a page of vacation. */
interface VacationNavigationObject extends RouteData {
  /** Each place has a page of its own: to open one that is open already is to go back to it. */
  key?: string;
}

interface PlaceLink {
  id?: string;
  title?: string;
  /** What was pressed, and where it stood among others: for tracking. */
  eventTrigger?: string;
  rankPosition?: number;
}

/**
 * The key joins id and title in lower case: id 5 with the title Bali gives 5-bali, the same as
 * with bali, while params keep the title's capitals. A missing title becomes Destination in both;
 * an empty one does not, as a default stands in for undefined alone.
 */
export const createDestinationNavigationObject = ({
  id,
  title = 'Destination',
  eventTrigger,
  rankPosition,
}: PlaceLink): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_DESTINATION,
  key: `${id}-${title}`.toLowerCase(),
  params: {
    [NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY]: BOOKMARK_INVENTORY_TYPE_DESTINATION,
    [NAVIGATION_PARAMS_BOOKMARK_INVENTORY_ID]: id,
    [NAVIGATION_PARAM_VACATION_DESTINATION_PAGE_GEO_LOCATION_ID]: id,
    title,
    eventTrigger,
    rankPosition,
    [PARAM_TRACK_NAV_pageName]: TRIGGER_DESTINATION_PAGE,
  },
});

/**
 * The title serves the key alone and is not handed to the page. Unlike a destination's, this key
 * keeps its capitals; id 77 without a title gives 77-Landmark.
 */
export const createLandmarkNavigationObject = ({
  id,
  title = 'Landmark',
  eventTrigger,
  rankPosition,
}: PlaceLink): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_LANDMARK,
  key: `${id}-${title}`,
  params: {
    [NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY]: BOOKMARK_INVENTORY_TYPE_LANDMARK,
    [NAVIGATION_PARAMS_BOOKMARK_INVENTORY_ID]: id,
    [NAVIGATION_PARAM_VACATION_LANDMARK_PAGE_LANDMARK_ID]: id,
    eventTrigger,
    rankPosition,
    [PARAM_TRACK_NAV_pageName]: TRIGGER_LANDMARK_PAGE,
  },
});

export const createDestinationDetailsNavigationObject = ({
  id,
  rankPosition,
}: Pick<PlaceLink, 'id' | 'rankPosition'>): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_DESTINATION_DETAILS,
  params: {
    [NAVIGATION_PARAM_VACATION_DESTINATION_DETAILS_PAGE_GEO_LOCATION_ID]: id,
    rankPosition,
  },
});

export const createLandingPageNavigationObject = (regionId?: string): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_LANDING_PAGE,
  params: { [NAVIGATION_PARAM_VACATION_LANDING_PAGE_REGION_ID]: regionId },
});

/**
 * Theme comes first here, while the link pattern names the region first. Both are plain strings,
 * so the compiler would not notice a swap.
 */
export const createRegionThemeNavigationObject = (
  theme?: string,
  region?: string,
): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_REGION_THEME_PAGE,
  params: { theme, region },
});

export const createArticleAllListNavigationObject = (geoId?: string): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE,
  params: { [NAVIGATION_PARAM_VACATION_ARTICLE_GEO_ID]: geoId },
});

/**
 * May be called with nothing at all, as openSearch does; autoFocus is then false and query
 * undefined. A text in the link's own query is laid over these params by getVacationRoute.
 */
export const createRegionDestinationListNavigationObject = ({
  autoFocus = false,
  query,
}: {
  autoFocus?: boolean;
  query?: string;
} = {}): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_REGION_DESTINATION_LIST_PAGE,
  params: { autoFocus, query },
});

interface ImageGalleryLink {
  id?: string | number;
  title?: string;
  /** The picture with which the gallery begins. */
  imageUrl?: string;
  source?: string;
  hideCta?: boolean;
}

export const createDestinationImageGalleryNavigationObject = ({
  id,
  title,
  imageUrl,
  source,
  hideCta = false,
}: ImageGalleryLink): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_DESTINATION_IMAGE_GALLERY_PAGE,
  params: {
    [NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_GEO_LOCATION_ID]: id,
    [NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_TITLE]: title,
    [NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_IMAGE_URL]: imageUrl,
    [NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_HIDE_CTA]: hideCta,
    [NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_SOURCE]: source,
  },
});

/**
 * Stands in the link table as a handler itself, so its first argument has to remain the link. The
 * whole link goes along even when no point can be read from it.
 */
export const discoveryMapPageNavigationObject = (link: string): VacationNavigationObject => ({
  routeName: ROUTE_VACATION_STANDALONE_MAP,
  params: { deeplinkUrl: link, pinpoint: readPinpoint(link) },
});

/**
 * Needed beside the range check, because Number('') is 0: without it "loc=," would pass as the
 * point 0,0. Blanks around the number and a sign are allowed; forms such as 1e2 or .5 are not.
 */
const DEGREES = /^\s*[+-]?\d+(\.\d+)?\s*$/;

/** The point that a link's `loc` names, "-6.2,106.8", as it stands there. */
function readPinpoint(link: string): [latitude: string, longitude: string] | undefined {
  // Without loc both parts are undefined, which DEGREES tests as the word "undefined" and refuses.
  const [latitude, longitude, ...more] = qsToObject(link).loc?.split(',') ?? [];
  const isPoint =
    DEGREES.test(latitude) &&
    DEGREES.test(longitude) &&
    Math.abs(Number(latitude)) <= 90 &&
    Math.abs(Number(longitude)) <= 180;
  // A third part spoils the point: 1,2,3 leaves 3 in more. The parts are returned as text, not as
  // numbers, with their blanks if they had some.
  return isPoint && more.length === 0 ? [latitude, longitude] : undefined;
}

/**
 * Serves the web patterns in which the type is a segment of the path. It has to be exactly
 * landmark; any other word, Landmark included, opens a destination.
 */
const openPlace: LinkRow[1] = (_, { type, id, title }) =>
  type === 'landmark'
    ? createLandmarkNavigationObject({ id })
    : createDestinationNavigationObject({ id, title });
const openRegion: LinkRow[1] = (_, { id }) => createLandingPageNavigationObject(id);
const openArticles: LinkRow[1] = (_, { geoId }) => createArticleAllListNavigationObject(geoId);
const openDetails: LinkRow[1] = (_, { id }) => createDestinationDetailsNavigationObject({ id });
const openSearch: LinkRow[1] = () => createRegionDestinationListNavigationObject();

/**
 * Has to stand above the table, as do the handlers, since the table reads them while the module
 * loads.
 */
const WEB = '(.*).quorvanta.com/:locale*/destination';

/**
 * Which page a link opens. Where several patterns fit, a link that opens the root takes the last one, a link
 * pressed on a page the first.
 */
export const getRouteDataByURI: readonly LinkRow[] = [
  [
    'quorvanta://destination/geo/:title/:id',
    (_, { id, title }) => createDestinationNavigationObject({ id, title }),
  ],
  [
    'quorvanta://destination/area/:title/:id',
    (_, { id }) => createDestinationNavigationObject({ id }),
  ],
  [
    'quorvanta://destination/landmark/:title/:id',
    (_, { id }) => createLandmarkNavigationObject({ id }),
  ],
  [`${WEB}/:country/:type/:title-:id(\\d*)`, openPlace],
  [`${WEB}/:type/:title-:id(\\d*)`, openPlace],
  [
    'quorvanta://theme/:region/:theme',
    (_, { region, theme }) => createRegionThemeNavigationObject(theme, region),
  ],
  ['quorvanta://destination/continent/:title/:id', openRegion],
  ['quorvanta://destination/search', openSearch],
  [`${WEB}/continent/:title/:id`, openRegion],
  ['quorvanta://destination/article/:geoTitle?/:geoId?', openArticles],
  [`${WEB}/article/:geoTitle?/:geoId?`, openArticles],
  [`${WEB}/details/:country/:type/:title-:id(\\d*)`, openDetails],
  ['quorvanta://destination/geo/details/:title/:id', openDetails],
  [`${WEB}/search`, openSearch],
  ['quorvanta://destination/map', discoveryMapPageNavigationObject],
];
