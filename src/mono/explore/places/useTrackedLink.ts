import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { untilOpened } from '@/platform/openOnce';
import { useOneAtATime } from '@/platform/useOneAtATime';
import type { ExploreEvent } from '../createExploreTracker';
import { GeoLandingPageTracker } from '../geoLandingPageTracking';

/** For a press that leaves the page of a place and is reported: a second tap does neither again. */
export const useTrackedLink = () =>
  useOneAtATime(async (link: string | undefined, event: ExploreEvent) => {
    deepLinkOpener.openURL(link);
    GeoLandingPageTracker.track(event);
    await untilOpened();
  });
