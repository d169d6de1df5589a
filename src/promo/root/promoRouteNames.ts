/* The screens of promotions. Tracking reports them by these names, so they stay as they are. */
export const ROUTE_PROMO_LANDING = 'ROUTE_PROMO_LANDING';
export const ROUTE_PROMO_DETAIL = 'ROUTE_PROMO_DETAIL';
export const ROUTE_PROMO_SEARCH = 'ROUTE_PROMO_SEARCH';
export const ROUTE_PROMO_CATEGORY = 'ROUTE_PROMO_CATEGORY';

/** The parameter in which the first screen finds the query of its link, as a record. */
export const NAVIGATION_PARAM_QUERY_STRING = 'queryString';
