import type { NavigationState } from '@react-navigation/native';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { TrackerBase } from '@/platform/tracking/TrackerBase';
import type { RouteMap } from './types';

const SOURCE = 'reactNative';
const PARAMETER_PREFIX = 'param_';

/**
 * Sends one event for each screen that comes to the front, however often its navigator's state changes. The
 * event holds the screen's parameters: those that the screen lists as its static `trackedParams`, or all.
 */
export function createScreenViewTracker(routeMap: RouteMap) {
  let lastTrackedKey: string | undefined;

  return function trackByNavigationState(state: NavigationState | undefined): void {
    if (!state) return;
    const { key, name, params = {} } = state.routes[state.index];
    if (key === lastTrackedKey) return;
    lastTrackedKey = key;
    try {
      TrackerBase.track({
        trackingName: 'mobileApp.screenView',
        page: name,
        source: SOURCE,
        ...toEventFields(params, routeMap[name]?.screen?.trackedParams),
      });
    } catch (error) {
      const { message } = error as Error;
      analyticsTracker.trackError(message || 'QuorvantaNavigator.trackByNavigationState');
    }
  };
}

/** Events are flat, and a callback says nothing about the screen. */
const toEventFields = (params: object, tracked = Object.keys(params)) =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([name, value]) => tracked.includes(name) && typeof value !== 'function')
      .map(([name, value]) => [
        PARAMETER_PREFIX + name,
        typeof value === 'object' ? JSON.stringify(value) : value,
      ]),
  );
