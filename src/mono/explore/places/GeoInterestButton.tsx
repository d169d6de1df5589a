import { nativeNavigation } from '@/platform/nativeNavigation';
import { AddInterestButton } from '../components/AddInterestButton';
import { GeoLandingPageTracker, geoLandingPageEvents } from '../geoLandingPageTracking';
import type { PlaceHeaderProps } from './GeoLandingPage';

/** Adds a place to the traveller's interests. */
export const GeoInterestButton = (place: Pick<PlaceHeaderProps, 'headerData' | 'isLoggedIn'>) => (
  <AddInterestButton
    {...place}
    onLogin={() => nativeNavigation.navigateToLogin()}
    onAdd={() =>
      GeoLandingPageTracker.track(geoLandingPageEvents.geoAddMyInterestClick({ attribute: {} }))
    }
  />
);
