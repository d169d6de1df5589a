import type { RouteData, RouteMap } from './types';

/** A route that the root lacks opens nothing: the root then starts at the first one of its feature. */
export const findInitialRoute = (routeMap: RouteMap, route?: RouteData): RouteData | undefined =>
  route && Object.hasOwn(routeMap, route.routeName) ? route : undefined;
