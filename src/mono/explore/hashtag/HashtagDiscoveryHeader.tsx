import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { useHardwareBack } from '@/platform/useHardwareBack';
import { dateUtils } from '@/shared/dates/dateUtils';
import { readDate } from '@/shared/dates/readDate';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { ExploreHeader } from '../components/ExploreHeader';
import { ExploreShareButton } from '../components/ExploreShareButton';
import {
  hashtagLandingPageEvents as events,
  HashtagLandingPageTracker,
} from '../hashtagLandingPageTracking';

interface HashtagDiscoveryHeaderProps {
  title?: string;
  /** When the page was last brought up to date. */
  subtitle?: number | string;
  shareMessage?: string;
  /** Of the page. Without it nobody can share it. */
  deepLink?: string | null;
  /** Runs before the screen is left, whichever button leaves it. */
  onClickBackButton?: () => void;
  isShowShareButton?: boolean;
}

function DiscoveryHeader({
  navigation,
  title,
  subtitle,
  shareMessage,
  deepLink,
  onClickBackButton,
  isShowShareButton = true,
}: HashtagDiscoveryHeaderProps & NavigationProps) {
  const leave = useOpeningPress(() => {
    onClickBackButton?.();
    navigation.goBack();
  });
  useHardwareBack(() => {
    // Pages that lie under another one hear the button too.
    const isAsked = navigation.isFocused();
    if (isAsked) leave();
    return isAsked;
  });

  const updated = subtitle && dateUtils.formatDate(readDate(subtitle), 'dd MMMM yyyy');
  return (
    <ExploreHeader
      title={title}
      subtitle={updated ? `${getText('hashtag_discovery_update_text')} ${updated}` : undefined}
      onBack={leave}
    >
      {isShowShareButton && deepLink ? (
        <ExploreShareButton
          title={title}
          message={shareMessage}
          deepLink={deepLink}
          onShare={(shared) =>
            HashtagLandingPageTracker.track(events.hashtagShareButtonClick(shared))
          }
        />
      ) : null}
    </ExploreHeader>
  );
}

/** The bar above the hashtag pages. It also answers the phone's back button. */
export const HashtagDiscoveryHeader = withNavigation(DiscoveryHeader);
