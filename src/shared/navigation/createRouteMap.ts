import { globalRouteMap } from './globalRouteMap';
import type { RouteData, RouteMap, RouteMapEntry, ScreenMap } from './types';

/** Every route of a root: the feature's own, then those that all roots share. */
export function createRouteMap(screens: ScreenMap): RouteMap {
  const entries = Object.entries({ ...screens, ...globalRouteMap }).map(
    ([routeName, screen]): [string, RouteMapEntry] => [
      routeName,
      { key: routeName, routeName, path: routeName, screen },
    ],
  );
  return Object.fromEntries(entries);
}

/** A route that the root lacks opens nothing: the root then starts at the first one of its feature. */
export const findInitialRoute = (routeMap: RouteMap, route?: RouteData): RouteData | undefined =>
  route && Object.hasOwn(routeMap, route.routeName) ? route : undefined;
