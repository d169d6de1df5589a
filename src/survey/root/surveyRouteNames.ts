/** The one screen of surveys. Tracking reports it by this name, so it stays as it is. */
export const ROUTE_NPS_DETAIL = 'ROUTE_NPS_DETAIL';
