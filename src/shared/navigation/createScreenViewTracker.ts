import type { NavigationState } from '@react-navigation/native';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { TrackerBase } from '@/platform/tracking/TrackerBase';

const SOURCE = 'reactNative';
const PARAMETER_PREFIX = 'param_';

/** Sends one event for each screen that comes to the front, however often its navigator's state changes. */
export function createScreenViewTracker() {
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
        ...toEventFields(params),
      });
    } catch (error) {
      const { message } = error as Error;
      analyticsTracker.trackError(message || 'QuorvantaNavigator.trackByNavigationState');
    }
  };
}

/** Events are flat, and a callback says nothing about the screen. */
const toEventFields = (params: object) =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => typeof value !== 'function')
      .map(([name, value]) => [
        PARAMETER_PREFIX + name,
        typeof value === 'object' ? JSON.stringify(value) : value,
      ]),
  );
