/*
 * Holds what the pages of all places share: it reads the id from the navigation, fetches the
 * header data, and reports the visit. The caller supplies the name of the id, the setting for the
 * tabs and the header section. The bar at the top is drawn at once, while the space below shows an
 * error, a loading view or the content, depending on the header request.
 */
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { LoginStateProps } from '@/shared/screens/withLoginState';
import { getLinkQuery } from '../beginVisit';
import { ExploreFeedLoadingView } from '../components/ExploreFeedLoadingView';
import { HashtagErrorView } from '../components/HashtagErrorView';
import type { TopicQuery } from '../exploreDiscoveryApi';
import type { HashtagHeaderInfo } from '../exploreItems';
import { GeoLandingPageTracker, geoLandingPageEvents } from '../geoLandingPageTracking';
import { readVisitSource } from '../readVisitSource';
import { useFeatureTabs } from '../useFeatureTabs';
import { useHeaderInfo } from '../useHeaderInfo';
import { GeoHeader } from './GeoHeader';
import { GeoLandingPageContent } from './GeoLandingPageContent';

/** What the top of a place's page is drawn from. */
export interface PlaceHeaderProps {
  /** Names the place by its `geoId` or `landmarkId`. */
  allQueryParams: TopicQuery;
  isLoggedIn: boolean;
  headerData: HashtagHeaderInfo;
}

interface GeoLandingPageProps extends LoginStateProps {
  /** What links and requests call the place's id. */
  idName: 'geoId' | 'landmarkId';
  /** The remote setting that names the tabs. */
  tabFeature: string;
  /**
   * Rendered only once there is header data, so it needs no case for its absence.
   */
  HeaderSection: ComponentType<PlaceHeaderProps>;
}

/** The page of a place, whatever its kind. A screen that is returned to may have been given another place. */
export function GeoLandingPage(props: GeoLandingPageProps) {
  const id = props.navigation.getParam(props.idName, '');
  // The key makes another id a new page: going from 392 to 71 unmounts the old one, so its state
  // is dropped and the visit effect runs again.
  return <PlacePage key={id} id={id} {...props} />;
}

function PlacePage({
  id,
  idName,
  tabFeature,
  HeaderSection,
  navigation,
  isLoggedIn,
}: GeoLandingPageProps & { id: string }) {
  // The name is computed, so `geoId` with 392 becomes `{ geoId: '392' }`. The object is new at
  // each render and shouldn't be compared by identity.
  const allQueryParams = { [idName]: id };
  const { headerData, isLoading, isErrorFetch, retry } = useHeaderInfo(allQueryParams);
  const { tabs } = useFeatureTabs(tabFeature, { ignoresSwitch: true });

  // An effect event sees the current `navigation` without making it a dependency, so a new
  // navigation object doesn't begin another visit.
  const beginVisit = useEffectEvent(() => {
    // The order matters: the id and the source have to be in place before the visit event, or it
    // would go out with those of the previous visit.
    GeoLandingPageTracker.generateVisitId();
    GeoLandingPageTracker.setTrackingData(readVisitSource(getLinkQuery(navigation)));
    GeoLandingPageTracker.track(geoLandingPageEvents.geoLPEventVisit());
  });
  // Runs once per mounted place and doesn't wait for the header, so a visit is reported even if
  // the request fails, and a retry adds none.
  useEffect(() => beginVisit(), []);

  const place = { allQueryParams, isLoggedIn };
  // The content needs data as well as the end of loading and no error, so header data from before
  // isn't shown beneath an error or a loading view.
  return (
    <View style={styles.page}>
      <GeoHeader navigation={navigation} headerData={headerData} />
      {isErrorFetch && <HashtagErrorView onPress={retry} />}
      {isLoading && <ExploreFeedLoadingView />}
      {headerData && !isLoading && !isErrorFetch && (
        <GeoLandingPageContent
          {...place}
          headerSection={<HeaderSection {...place} headerData={headerData} />}
          listTab={tabs}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiDarkPrimary },
});
