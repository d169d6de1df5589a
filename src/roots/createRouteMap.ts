import { globalRouteMap } from '@/roots/globalRouteMap';
import type { RouteMap, RouteMapEntry, ScreenMap } from '@/shared/navigation/types';
import { boundScreen } from './boundScreen';

/** Every route of a root: the feature's own, then those that all roots share. */
export function createRouteMap(screens: ScreenMap): RouteMap {
  const entries = Object.entries({ ...screens, ...globalRouteMap }).map(
    ([routeName, screen]): [string, RouteMapEntry] => [
      routeName,
      { key: routeName, routeName, path: routeName, screen: boundScreen(screen) },
    ],
  );
  return Object.fromEntries(entries);
}
