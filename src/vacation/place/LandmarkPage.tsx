import { useQuery } from '@tanstack/react-query';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { DrawnLater } from '@/platform/DrawnLater';
import { HeaderStrip } from '@/shared/navigation/headers/HeaderStrip';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { ErrorStateView } from '@/shared/pageState/ErrorStateView';
import { demandContent } from '@/shared/queries/noContent';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';
import type { ServiceError } from '@/shared/services/ServiceError';
import { useHintPause } from '@/vacation/header/coachmarkQueue';
import { transparentHeaderWithBookmarkAndDestinationList } from '@/vacation/header/vacationHeaders';
import { NearbyMap } from '@/vacation/map/NearbyMap';
import { CenteredLoadingView } from '@/vacation/shared/CenteredLoadingView';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import { VacationSelfRenderer } from '@/vacation/shared/VacationSelfRenderer';
import { NAVIGATION_PARAM_VACATION_LANDMARK_PAGE_LANDMARK_ID } from '@/vacation/shared/vacationConstants';
import {
  type CommonTrackingParams,
  PARAM_VACATION_FUNNEL_SOURCE,
  TRIGGER_LANDMARK_PAGE,
} from '@/vacation/shared/vacationTrackingEvents';
import AppViewDescription from '@/view-description/AppViewDescription';
import { type LandmarkTag, LandmarkTagRow } from './LandmarkTagRow';
import { MorePlacesSheet } from './MorePlacesSheet';
import { PlacePage } from './PlacePage';
import {
  fetchLandmark,
  type LandmarkPageData,
  type LandmarkViewDescriptionResponse,
} from './placeRequests';
import { VacationVDComponentMap } from './VacationVDComponentMap';

/** A sight: what it looks like, what there is to know, and what is around it. */
function Landmark({ navigation }: NavigationProps) {
  const landmarkId = navigation.getParam<string | undefined>(
    NAVIGATION_PARAM_VACATION_LANDMARK_PAGE_LANDMARK_ID,
  );
  const query = useQuery<LoadedLandmark, ServiceError>({
    queryKey: ['vacation/landmark', landmarkId],
    queryFn: async () => {
      const answer = await fetchLandmark({ landmarkId });
      return { ...answer, pageData: demandContent(answer.pageData) };
    },
  });
  return (
    <QueryPage queries={[query]} loading={loading} renderError={() => failure}>
      {(landmark) => <LoadedPage {...landmark} navigation={navigation} />}
    </QueryPage>
  );
}

interface LoadedLandmark extends LandmarkViewDescriptionResponse {
  pageData: LandmarkPageData;
}

function LoadedPage({
  navigation,
  pageData,
  assetUrls,
  viewDescription,
}: LoadedLandmark & NavigationProps) {
  const { id, name, title, pageTitle, location, tags = [] } = pageData;
  const [activeTag, setActiveTag] = useState<LandmarkTag>();
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const trackingParams: CommonTrackingParams = {
    pageTitle,
    landmarkId: id,
    landmarkName: name,
    pageName: TRIGGER_LANDMARK_PAGE,
    funnelSource: navigation.getParam<string | undefined>(PARAM_VACATION_FUNNEL_SOURCE),
  };
  const showSimilar = (tag: LandmarkTag) => {
    setActiveTag(tag);
    setIsSheetVisible(true);
  };
  return (
    <>
      <PlacePage
        navigation={navigation}
        title={title}
        assetUrls={assetUrls}
        weather={{ location }}
        trackingParams={trackingParams}
      >
        {(scrollView) => (
          <>
            <LandmarkTagRow tags={tags} onPress={showSimilar} />
            <AppViewDescription
              data={viewDescription}
              selfRenderer={VacationSelfRenderer}
              componentByName={VacationVDComponentMap}
              scrollRef={scrollView}
              offset={-ZNKUtil.getAppBarHeight()}
              commonTrackingParams={trackingParams}
            />
            {location && <Surroundings landmark={{ ...pageData, location }} />}
          </>
        )}
      </PlacePage>
      {activeTag && (
        <MorePlacesSheet
          activeTag={activeTag}
          landmarkId={id}
          landmarkName={name}
          geoLocation={location}
          isVisible={isSheetVisible}
          onClose={() => setIsSheetVisible(false)}
        />
      )}
    </>
  );
}

interface SurroundingsProps {
  landmark: LandmarkPageData & { location: GeoPoint };
}

/** Stands at the end of the page, so its map is loaded when the rest has been seen. */
function Surroundings({ landmark }: SurroundingsProps) {
  // Beside the map there is always room for a finger that scrolls the page.
  const height = 0.8 * useWindowDimensions().height;
  return (
    <View style={{ height }}>
      <DrawnLater>
        <NearbyMap landmarkId={landmark.id} data={landmark} mapHeight={height} isStandaloneMap />
      </DrawnLater>
    </View>
  );
}

Landmark.navigationOptions = transparentHeaderWithBookmarkAndDestinationList;

export const LandmarkPage = wrapScreen(Landmark);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
});

/** The page's place while there is nothing to explain on it. */
function StandIn({ children }: PropsWithChildren) {
  useHintPause();
  return (
    <View style={styles.page}>
      {children}
      <HeaderStrip />
    </View>
  );
}

const loading = (
  <StandIn>
    <CenteredLoadingView />
  </StandIn>
);
const failure = (
  <StandIn>
    <ErrorStateView type={httpErrorCodes.HTTP_ERROR_INTERNAL_SERVER_ERROR} />
  </StandIn>
);
