import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { ExploreEvent } from '../createExploreTracker';
import { GeoLandingPageTracker } from '../geoLandingPageTracking';

/** For a press that leaves the page of a place, and is reported. */
export const useTrackedLink = () =>
  useOpeningPress((link: string | undefined, event: ExploreEvent) => {
    deepLinkOpener.openURL(link);
    GeoLandingPageTracker.track(event);
  });
