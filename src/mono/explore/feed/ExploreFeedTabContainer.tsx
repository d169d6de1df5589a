import { type ComponentType, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Swiper } from '@/kits/common/scroll/Swiper';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { isiOS } from '@/platform/operatingSystem';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import { useVintrelNativeCall } from '@/shared/embedded/useVintrelNativeCall';
import type { FeedTabHandle } from '../components/ExploreFeedList';
import { ExploreFeedLoadingView } from '../components/ExploreFeedLoadingView';
import { ExploreTabBar } from '../components/ExploreTabBar';
import { HashtagErrorView } from '../components/HashtagErrorView';
import { useAppLeave } from '../components/useAppLeave';
import { FOLLOWING_TAB, FOR_YOU_TAB, LIVE_TAB, TRENDING_TAB } from '../exploreFeedConstants';
import { ExploreFeedTracker, exploreFeedEvents as events } from '../exploreFeedTracking';
import type { TabConfig } from '../useFeatureTabs';
import { ExploreFollowingTab } from './ExploreFollowingTab';
import { ExploreForYouTab } from './ExploreForYouTab';
import { ExploreLiveTab } from './ExploreLiveTab';
import { ExploreSubmissionButton } from './ExploreSubmissionButton';
import { ExploreTrendingTab } from './ExploreTrendingTab';
import type { FeedTabProps } from './FeedTabProps';
import { kindOf, useFeedTabs } from './useFeedTabs';

const pages: Record<string, ComponentType<FeedTabProps>> = {
  [FOR_YOU_TAB]: ExploreForYouTab,
  [TRENDING_TAB]: ExploreTrendingTab,
  [LIVE_TAB]: ExploreLiveTab,
  [FOLLOWING_TAB]: ExploreFollowingTab,
};

const LEAVING = ['inactive'] as const;
const { track, getVisitId } = ExploreFeedTracker;

const endSession = (sessionEndReason: string) =>
  track(
    events.exploreFeedEndOfSession({
      filter: [],
      sessionEndReason,
      externalVisitId: getVisitId(),
    }),
  );

interface ExploreFeedTabContainerProps {
  rootTag: number;
  isLoggedIn: boolean;
}

/** The tabs of the feed, as remote settings name them. Some have a page, others open a link. */
export function ExploreFeedTabContainer({ rootTag, isLoggedIn }: ExploreFeedTabContainerProps) {
  const { tabs, pageTabs, entryTab, page, setPage, shown, isLoading, refetch } = useFeedTabs(
    Object.keys(pages),
  );
  useAppLeave(LEAVING, () => endSession('MOVE_TO_BACKGROUND'));

  const shownTab = useRef<FeedTabHandle>(null);
  const submissionCoachmark = useRef<AppCoachmarkHandle>(null);

  const reselect = () => {
    shownTab.current?.scrollToTop();
    track(events.exploreFeedEventBackToTop());
  };
  useVintrelNativeCall(rootTag, {
    onCurrentTabReselected: {
      action() {
        reselect();
        return {};
      },
    },
  });

  const openLink = useOpeningPress((link?: string) => deepLinkOpener.openURL(link));
  const goToTab = (tab: TabConfig) => {
    if (tab === shown) {
      reselect();
      return;
    }
    ExploreFeedTracker.setCurrentTab(tab.type);
    track(
      events.exploreFeedTabClick({
        externalVisitId: getVisitId(),
        tab: tab.type,
        activeTab: shown?.type,
      }),
    );
    if (pageTabs.includes(tab)) setPage(pageTabs.indexOf(tab));
    else openLink(tab.deeplink);
  };

  if (!shown) {
    return isLoading ? <ExploreFeedLoadingView /> : <HashtagErrorView onPress={refetch} />;
  }

  const content = pageTabs.map((tab) => {
    const kind = kindOf(tab);
    const Page = pages[kind];
    return (
      <Page
        key={kind}
        ref={tab === shown ? shownTab : undefined}
        isLoggedIn={isLoggedIn}
        deeplinkFilter={kind === entryTab ? ExploreFeedTracker.getDeeplinkFilter() : undefined}
        submissionCoachmarkRef={submissionCoachmark}
      />
    );
  });
  if (tabs.length === 1) return content;

  return (
    <View style={styles.page}>
      <ExploreTabBar
        isClipped
        fcConfig={tabs}
        activeTab={tabs.indexOf(shown)}
        goToTab={(_, tab) => goToTab(tab)}
      />
      <Swiper
        index={page}
        onIndexChanged={setPage}
        isLocked={!isiOS()}
        reach={0}
        showsPagination={false}
        style={styles.page}
      >
        {content}
      </Swiper>
      {isLoggedIn && (
        <ExploreSubmissionButton
          coachmarkRef={submissionCoachmark}
          onButtonPressed={() => track(events.exploreFeedEventSubmitButtonClicked({ filter: [] }))}
          onSubmissionTypePressed={(submissionContentType) => {
            track(
              events.exploreFeedEventSubmitContentTypeClicked({
                submissionContentType,
                filter: [],
              }),
            );
            endSession('SUBMISSION_PAGE');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiDarkPrimary },
});
