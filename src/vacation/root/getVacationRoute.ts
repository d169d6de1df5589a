import { findRoute } from '@/shared/links/findRoute';
import { qsToObject } from '@/shared/links/queryStringUtil';
import type { RootInitialProps, RouteData } from '@/shared/navigation/types';
import { PARAM_VACATION_FUNNEL_SOURCE } from '@/vacation/shared/vacationTrackingEvents';
import { getRouteDataByURI } from './vacationNavigation';
import { ROUTE_VACATION_LANDING_PAGE } from './vacationRouteNames';

/** The last fitting row counts. */
const rows = [...getRouteDataByURI].reverse();

/** The first page of an opening, which also learns what the link's query says. */
export function getVacationRoute({ deepLink }: RootInitialProps): RouteData {
  if (typeof deepLink !== 'string') return { routeName: ROUTE_VACATION_LANDING_PAGE, params: {} };
  const [link] = deepLink.split('#', 1);
  const { routeName, params } = findRoute(link, rows) ?? { routeName: ROUTE_VACATION_LANDING_PAGE };
  const {
    funnelSource,
    funnel_source: source,
    funnel_id: id,
    // What these hold is no text, so they are no link's to give.
    onBack: _onBack,
    pinpoint: _pinpoint,
    ...query
  } = qsToObject(link);
  const funnel = source ? [source, id].filter(Boolean).join('.') : funnelSource;
  return {
    routeName,
    params: { ...params, ...query, ...(funnel && { [PARAM_VACATION_FUNNEL_SOURCE]: funnel }) },
  };
}
