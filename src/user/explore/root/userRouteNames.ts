/* The screens of articles and stories. Tracking reports them by these names, so they stay as they are. */
export const ROUTE_ABOUT_SCREEN = 'core/about';
export const ROUTE_ARTICLE_DETAIL = 'ORVEL/ARTICLE-DETAIL';
export const ROUTE_ORVEL_HOMEPAGE = 'ORVEL/HOMEPAGE';
export const ROUTE_ORVEL_CATEGORY_PAGE = 'ORVEL/HOMEPAGE/CATEGORY';
export const ROUTE_ORVEL_MULTIPLE_CATEGORY_PAGE = 'ORVEL/HOMEPAGE/MULTIPLE_CATEGORY';
export const ROUTE_ORVEL_SEARCH_PAGE = 'ORVEL/HOMEPAGE/SEARCH';
export const ROUTE_ORVEL_SEARCH_RESULT_PAGE = 'ORVEL/HOMEPAGE/SEARCH/RESULT';
/** Links of promotions lead here by mistake. No screen shows them, so the root opens its first one. */
export const ROUTE_PROMO_DETAIL = 'PROMO/PROMO-DETAIL';
export const ROUTE_EXPLORE_STORY_FEED = 'EXPLORE/STORY-FEED';
export const ROUTE_HASHTAG_LANDING_PAGE = 'EXPLORE/HASHTAG-LANDING-PAGE';
export const ROUTE_HASHTAG_DISCOVERY_PAGE = 'EXPLORE/HASHTAG-DISCOVERY-PAGE';
export const ROUTE_HASHTAG_CUSTOMIZE_PREFERENCE_PAGE = 'EXPLORE/HASHTAG-PREFERENCE-PAGE';
export const ROUTE_EMPTY_STATE_FOLLOWING_PAGE = 'EXPLORE/ROUTE_EMPTY_STATE_FOLLOWING_PAGE';
export const ROUTE_PREVIEW_VD_PAGE = 'EXPLORE/PREVIEW';
export const ROUTE_GEO_COUNTRY_LANDING_PAGE = 'EXPLORE/ROUTE_GEO_COUNTRY_LANDING_PAGE';
export const ROUTE_GEO_LANDMARK_LANDING_PAGE = 'EXPLORE/ROUTE_GEO_LANDMARK_LANDING_PAGE';
export const ROUTE_GEO_REGION_LANDING_PAGE = 'EXPLORE/ROUTE_GEO_REGION_LANDING_PAGE';

/** The parameter of the first screen that holds the query of the link, as a record. */
export const NAVIGATION_PARAM_QUERY_STRING = 'queryString';

/** How the links of articles begin. */
export const DEEPLINK_ARTICLE_DETAIL_PREFIX = 'quorvanta://explore/';
