import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';
import { CollapsingPage } from '../components/CollapsingPage';
import { ExploreFeedLoadingView } from '../components/ExploreFeedLoadingView';
import { HashtagRecentContentTab, HashtagTopContentTab } from '../components/HashtagContentTab';
import { HashtagErrorView } from '../components/HashtagErrorView';
import type { TopicQuery } from '../exploreDiscoveryApi';
import { ExploreSubmissionButton } from '../feed/ExploreSubmissionButton';
import {
  hashtagLandingPageEvents as events,
  HashtagLandingPageTracker,
} from '../hashtagLandingPageTracking';
import { useFeatureTabs } from '../useFeatureTabs';
import { useHeaderInfo } from '../useHeaderInfo';
import { HashtagLandingHeader } from './HashtagLandingHeader';

const { track, setCurrentTab } = HashtagLandingPageTracker;

interface HashtagLandingPageContentProps {
  /** Of the link to the page. */
  allQueryParams: TopicQuery;
  isLoggedIn: boolean;
  /** The page is about a free word, of which there are only top posts. */
  isShowingKeyword: boolean;
  /** Told how the page is called and shared. */
  onRequestFinished: (
    shareMessage: string | undefined,
    shareLink: string | null | undefined,
    title: string | undefined,
  ) => void;
}

/** Everything about one hashtag, or a free word. */
export function HashtagLandingPageContent({
  isShowingKeyword,
  onRequestFinished,
  ...visitor
}: HashtagLandingPageContentProps) {
  const { headerData, isLoading, isErrorFetch, retry } = useHeaderInfo(visitor.allQueryParams);
  const { tabs, isLoading: isLoadingTabs } = useFeatureTabs('hashtag-lp-tab');
  // Asked for here, so that it is known when the header is drawn.
  const interestButton = useFeatureFlag('hashtag-lp-myinterest-button');

  const tellHeader = useEffectEvent(onRequestFinished);
  useEffect(() => {
    if (headerData) tellHeader(headerData.shareMessage, headerData.shareLink, headerData.title);
  }, [headerData]);

  if (isErrorFetch) return <HashtagErrorView onPress={retry} />;
  if (!headerData || isLoading || isLoadingTabs) return <ExploreFeedLoadingView />;
  return (
    <View style={styles.page}>
      <CollapsingPage
        header={
          <HashtagLandingHeader
            {...visitor}
            data={headerData}
            hasInterestButton={interestButton?.enabled === true}
          />
        }
        tabs={tabs}
        onTabPress={(tab, activeTab) =>
          track(events.hashtagLPTabClick({ tab: tab.type, activeTab: activeTab?.type }))
        }
        onTabShown={(tab) => setCurrentTab(tab?.type)}
        onBackToTop={() => track(events.hashtagLPEventBackToTop())}
      >
        <HashtagTopContentTab {...visitor} />
        {!isShowingKeyword && <HashtagRecentContentTab {...visitor} />}
      </CollapsingPage>
      {visitor.isLoggedIn && (
        <ExploreSubmissionButton
          isAtScreenEnd
          onButtonPressed={() => track(events.hashtagLPEventSubmitButtonClicked())}
          onSubmissionTypePressed={(submissionContentType) =>
            track(events.hashtagLPEventSubmitContentTypeClicked({ submissionContentType }))
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
