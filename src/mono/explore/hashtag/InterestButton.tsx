/*
 * Draws the button that adds a hashtag to the interests, with a coachmark around it. A press
 * passes a one-at-a-time guard, then either opens the login link or reports the click and waits
 * for the request. The state of `useHashtagInterest` comes back to the button: it picks the label,
 * and disables it while a request runs and once the hashtag is added.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOneAtATime } from '@/platform/useOneAtATime';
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
  const coachmark = useFeatureHint('explore-feed-coachmark-add-interest');
  // The comparison turns a missing `addedToInterest` into false, so the button starts as one that
  // can be pressed.
  const { isAddedToInterest, isLoading, handleAddToInterest } = useHashtagInterest(
    topicId,
    addedToInterest === true,
  );
  const add = useOneAtATime(async () => {
    // Logged out, a press ends here with neither a click event nor a request. Nothing in this
    // handler resumes the adding after the login.
    if (!isLoggedIn) {
      deepLinkOpener.openURL('quorvanta://login');
      return;
    }
    // Sent before the request, so the click is reported even when the adding fails.
    HashtagLandingPageTracker.track(
      events.hashtagAddMyInterestClick({ attribute: allQueryParams }),
    );
    // Awaited so that the promise given to the guard stays pending until the request has settled.
    await handleAddToInterest({ funnel_source: 'HASHTAG_LANDING_PAGE' });
  });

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
      </ExploreHint>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { flexShrink: 1 },
  button: { flexShrink: 1, borderRadius: 5, backgroundColor: appResources.color.uiDarkPrimary },
});
