import { StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOneAtATime } from '@/platform/useOneAtATime';
import { ConnectedCoachmark } from '@/shared/coachmark/ConnectedCoachmark';
import { ExploreTutorText } from '../components/ExploreTutorText';
import { useFeatureHint } from '../components/useFeatureHint';
import type { TopicQuery } from '../exploreDiscoveryApi';
import { EXPLORE_COACHMARK_INTEREST_BUTTON } from '../exploreFeedConstants';
import type { HashtagHeaderInfo } from '../exploreItems';
import {
  hashtagLandingPageEvents as events,
  HashtagLandingPageTracker,
} from '../hashtagLandingPageTracking';
import { useHashtagInterest } from '../useHashtagInterest';

interface InterestButtonProps {
  data: HashtagHeaderInfo;
  allQueryParams: TopicQuery;
  isLoggedIn: boolean;
}

/** Adds the hashtag to the traveller's interests. To take it away again there is a page of its own. */
export function InterestButton({
  data: { topicId, addedToInterest },
  allQueryParams,
  isLoggedIn,
}: InterestButtonProps) {
  const hint = getText('explore_feed_coachmark_add_to_interest');
  const coachmark = useFeatureHint('explore-feed-coachmark-add-interest');
  const { isAddedToInterest, isLoading, handleAddToInterest } = useHashtagInterest(
    topicId,
    addedToInterest === true,
  );
  const add = useOneAtATime(async () => {
    if (!isLoggedIn) {
      deepLinkOpener.openURL('quorvanta://login');
      return;
    }
    HashtagLandingPageTracker.track(
      events.hashtagAddMyInterestClick({ attribute: allQueryParams }),
    );
    await handleAddToInterest({ funnel_source: 'HASHTAG_LANDING_PAGE' });
  });

  return (
    <View style={styles.row}>
      <ConnectedCoachmark
        coachmarkRef={coachmark}
        coachmarkKey={EXPLORE_COACHMARK_INTEREST_BUTTON}
        contentContainerStyle={styles.place}
        accessibilityLabel={hint}
        topInset={ZNKUtil.getStatusBarHeight() + ZNKUtil.getNavBarHeight()}
        renderContent={() => <ExploreTutorText message={hint} />}
      >
        <View style={styles.button}>
          <ZNKButton
            size="small"
            variant="outline-white"
            smartKey={
              isAddedToInterest
                ? 'hashtag_landing_page_added_interest_button'
                : 'hashtag_landing_page_add_interest_button'
            }
            disabled={isLoading || isAddedToInterest}
            onPress={add}
          />
        </View>
      </ConnectedCoachmark>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { flexShrink: 1 },
  button: { flexShrink: 1, borderRadius: 5, backgroundColor: appResources.color.uiDarkPrimary },
});
