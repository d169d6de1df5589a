import { StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { AddInterestButton } from '../components/AddInterestButton';
import { ExploreHint } from '../components/ExploreHint';
import { useFeatureHint } from '../components/useFeatureHint';
import type { TopicQuery } from '../exploreDiscoveryApi';
import { EXPLORE_COACHMARK_INTEREST_BUTTON } from '../exploreFeedConstants';
import type { HashtagHeaderInfo } from '../exploreItems';
import {
  hashtagLandingPageEvents as events,
  HashtagLandingPageTracker,
} from '../hashtagLandingPageTracking';
import { useHashtagInterest } from '../useHashtagInterest';

const HASHTAG_PAGE = { funnel_source: 'HASHTAG_LANDING_PAGE' };

interface HashtagInterestButtonProps {
  data: HashtagHeaderInfo;
  allQueryParams: TopicQuery;
  isLoggedIn: boolean;
}

/** Adds a hashtag to the traveller's interests, and explains itself where a remote setting wants it. */
export function HashtagInterestButton({
  data: { topicId, addedToInterest },
  allQueryParams,
  isLoggedIn,
}: HashtagInterestButtonProps) {
  const interest = useHashtagInterest(topicId, addedToInterest === true);
  const coachmark = useFeatureHint(
    'explore-feed-coachmark-add-interest',
    !interest.isAddedToInterest,
  );
  return (
    <View style={styles.row}>
      <ExploreHint
        coachmarkRef={coachmark}
        coachmarkKey={EXPLORE_COACHMARK_INTEREST_BUTTON}
        messageKey="explore_feed_coachmark_add_to_interest"
        contentContainerStyle={styles.place}
        topInset={ZNKUtil.getStatusBarHeight() + ZNKUtil.getNavBarHeight()}
      >
        <View style={styles.button}>
          <AddInterestButton
            interest={interest}
            isLoggedIn={isLoggedIn}
            onLogin={() => deepLinkOpener.openURL('quorvanta://login')}
            onAdd={() =>
              HashtagLandingPageTracker.track(
                events.hashtagAddMyInterestClick({ attribute: allQueryParams }),
              )
            }
            metadata={HASHTAG_PAGE}
          />
        </View>
      </ExploreHint>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { flexShrink: 1 },
  button: { flexShrink: 1, borderRadius: 5, backgroundColor: appResources.color.uiDarkPrimary },
});
