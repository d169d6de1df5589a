import { nativeNavigation } from '@/platform/nativeNavigation';
import { AddInterestButton } from '../components/AddInterestButton';
import { GeoLandingPageTracker, geoLandingPageEvents } from '../geoLandingPageTracking';
import { useHashtagInterest } from '../useHashtagInterest';
import type { PlaceHeaderProps } from './GeoLandingPage';

/** Adds a place to the traveller's interests. */
export const GeoInterestButton = ({
  headerData: { topicId, addedToInterest },
  isLoggedIn,
}: Pick<PlaceHeaderProps, 'headerData' | 'isLoggedIn'>) => (
  <AddInterestButton
    interest={useHashtagInterest(topicId, addedToInterest === true)}
    isLoggedIn={isLoggedIn}
    onLogin={() => nativeNavigation.navigateToLogin()}
    onAdd={() =>
      GeoLandingPageTracker.track(geoLandingPageEvents.geoAddMyInterestClick({ attribute: {} }))
    }
  />
);
