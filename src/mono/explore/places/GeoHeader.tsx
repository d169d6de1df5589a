import type { CompatNavigation } from '@/shared/navigation/types';
import { ExploreHeader } from '../components/ExploreHeader';
import { ExploreShareButton } from '../components/ExploreShareButton';
import type { HashtagHeaderInfo } from '../exploreItems';
import { GeoLandingPageTracker, geoLandingPageEvents } from '../geoLandingPageTracking';

interface GeoHeaderProps {
  navigation: CompatNavigation;
  /** Empty until the first answer. */
  headerData?: HashtagHeaderInfo;
}

/** Stays at the top of a place's page: its name, the way back, and a button that shares it. */
export const GeoHeader = ({
  navigation,
  headerData: { title, shareMessage, shareLink } = {},
}: GeoHeaderProps) => (
  <ExploreHeader title={title} numberOfLines={1} onBack={() => navigation.goBack()}>
    {shareLink !== null && (
      <ExploreShareButton
        title={title}
        message={shareMessage}
        deepLink={shareLink}
        onShare={(shared) =>
          GeoLandingPageTracker.track(geoLandingPageEvents.geoShareButtonClick(shared))
        }
      />
    )}
  </ExploreHeader>
);
