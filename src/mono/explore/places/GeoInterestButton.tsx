import { ZNKButton } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { useOneAtATime } from '@/platform/useOneAtATime';
import type { HashtagHeaderInfo } from '../exploreItems';
import { GeoLandingPageTracker, geoLandingPageEvents } from '../geoLandingPageTracking';
import { useHashtagInterest } from '../useHashtagInterest';

interface GeoInterestButtonProps {
  headerData: HashtagHeaderInfo;
  isLoggedIn: boolean;
}

/** Adds a place to the traveller's interests. It is taken away on the page that lists them. */
export function GeoInterestButton({
  headerData: { topicId, addedToInterest },
  isLoggedIn,
}: GeoInterestButtonProps) {
  const { isAddedToInterest, isLoading, handleAddToInterest } = useHashtagInterest(
    topicId,
    addedToInterest === true,
  );
  const add = useOneAtATime(async () => {
    if (!isLoggedIn) {
      nativeNavigation.navigateToLogin();
      return;
    }
    GeoLandingPageTracker.track(geoLandingPageEvents.geoAddMyInterestClick({ attribute: {} }));
    await handleAddToInterest();
  });
  return (
    <ZNKButton
      size="small"
      variant="outline-white"
      disabled={isLoading || isAddedToInterest}
      text={getText(
        isAddedToInterest
          ? 'hashtag_landing_page_added_interest_button'
          : 'hashtag_landing_page_add_interest_button',
      )}
      onPress={add}
    />
  );
}
