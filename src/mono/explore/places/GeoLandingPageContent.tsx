import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsingPage } from '../components/CollapsingPage';
import { HashtagRecentContentTab, HashtagTopContentTab } from '../components/HashtagContentTab';
import type { TopicQuery } from '../exploreDiscoveryApi';
import { ExploreSubmissionButton } from '../feed/ExploreSubmissionButton';
import { geoLandingPageEvents as events, GeoLandingPageTracker } from '../geoLandingPageTracking';
import type { TabConfig } from '../useFeatureTabs';
import { GeoDiscoveryTab } from './GeoDiscoveryTab';

const { track, setCurrentTab } = GeoLandingPageTracker;

/** Of the tab with the posts that travellers like most. */
const TOP_TAB = 1;

interface GeoLandingPageContentProps {
  isLoggedIn: boolean;
  headerSection: ReactNode;
  allQueryParams: TopicQuery;
  listTab: TabConfig[];
}

/** What a place's page shows once the place is known. */
export const GeoLandingPageContent = ({
  isLoggedIn,
  headerSection,
  allQueryParams,
  listTab,
}: GeoLandingPageContentProps) => (
  <View style={styles.page}>
    <CollapsingPage
      header={headerSection}
      tabs={listTab}
      initialTab={TOP_TAB}
      onTabPress={({ type }, activeTab) =>
        track(events.geoLPTabClick({ tab: type, activeTab: activeTab?.type }))
      }
      onTabShown={(tab) => setCurrentTab(tab?.type)}
      onBackToTop={() => track(events.geoLPEventBackToTop())}
    >
      <GeoDiscoveryTab allQueryParams={allQueryParams} />
      <HashtagTopContentTab allQueryParams={allQueryParams} isLoggedIn={isLoggedIn} />
      <HashtagRecentContentTab allQueryParams={allQueryParams} isLoggedIn={isLoggedIn} />
    </CollapsingPage>
    {isLoggedIn && (
      <ExploreSubmissionButton
        isAtScreenEnd
        onButtonPressed={() => track(events.geoLPEventSubmitButtonClicked())}
        onSubmissionTypePressed={(submissionContentType) =>
          track(events.geoLPEventSubmitContentTypeClicked({ submissionContentType }))
        }
      />
    )}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
