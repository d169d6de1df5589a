import { useQuery } from '@tanstack/react-query';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { type FeedEvents, FeedViewDescription } from '@/merchandising/feed/FeedViewDescription';
import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ServiceError } from '@/shared/services/ServiceError';
import { transparentHeaderWithBookmarkAndDestinationList } from '@/vacation/header/vacationHeaders';
import { ROUTE_VIDEO_PLAYER } from '@/vacation/root/vacationRouteNames';
import { deviceLocation } from '@/vacation/shared/deviceLocation';
import { VacationQueryPage } from '@/vacation/shared/VacationQueryPage';
import { NAVIGATION_PARAM_VACATION_DESTINATION_PAGE_GEO_LOCATION_ID } from '@/vacation/shared/vacationConstants';
import {
  type CommonTrackingParams,
  PARAM_VACATION_FUNNEL_SOURCE,
  VACATION_DESTINATION_PAGE_PAGE_NAME,
} from '@/vacation/shared/vacationTrackingEvents';
import AppViewDescription from '@/view-description/AppViewDescription';
import { CustomSelfRenderer } from '@/view-description/selfRender/CustomSelfRenderer';
import { DestinationEmptyState } from './DestinationEmptyState';
import { PlacePage } from './PlacePage';
import {
  type DestinationLandingAnswer,
  type DestinationPageData,
  fetchDestination,
} from './placeRequests';
import { VacationVDComponentMap } from './VacationVDComponentMap';

/** The guide to a city, a country or any other region. */
function Destination({ navigation }: NavigationProps) {
  const geoLocationId = navigation.getParam<string | undefined>(
    NAVIGATION_PARAM_VACATION_DESTINATION_PAGE_GEO_LOCATION_ID,
  );
  const query = useQuery<DestinationLandingAnswer, ServiceError>({
    queryKey: ['vacation/destination', geoLocationId],
    queryFn: async () =>
      fetchDestination({
        currency: UserProviderModule.getCurrency(),
        funnelSource: getFunnelSource(navigation),
        geoLocationId,
        userLocation: await deviceLocation.getLocation(),
      }),
  });
  return (
    <VacationQueryPage query={query} withNavigationHeader>
      {({ pageData, ...content }) =>
        pageData ? (
          <Guide {...content} pageData={pageData} navigation={navigation} />
        ) : (
          <DestinationEmptyState />
        )
      }
    </VacationQueryPage>
  );
}

const getFunnelSource = ({ getParam }: NavigationProps['navigation']) =>
  getParam<string | undefined>(PARAM_VACATION_FUNNEL_SOURCE);

/** A forecast for all of them would be wrong nearly everywhere. */
const REGIONS_WITHOUT_WEATHER = ['COUNTRY', 'CONTINENT'];

interface GuideProps extends DestinationLandingAnswer, NavigationProps {
  pageData: DestinationPageData;
}

function Guide({ navigation, ...answer }: GuideProps) {
  const { pageData, assetUrls, viewDescription, feedViewDescription } = answer;
  const { geoLocationId, pageTitle, title = '', geoRegionType = '', countryName = '' } = pageData;
  const trackingParams: CommonTrackingParams = {
    pageTitle,
    geoId: geoLocationId,
    geoName: title.toLowerCase(),
    geoType: geoRegionType.toLowerCase(),
    geoCountry: countryName.toLowerCase(),
    pageName: VACATION_DESTINATION_PAGE_PAGE_NAME,
    funnelSource: getFunnelSource(navigation),
  };
  const hasWeather = !REGIONS_WITHOUT_WEATHER.includes(geoRegionType);
  return (
    <PlacePage
      navigation={navigation}
      title={title}
      assetUrls={assetUrls}
      weather={hasWeather ? { geoId: geoLocationId } : undefined}
      trackingParams={trackingParams}
      openVideoPlayer={(videoId) =>
        navigation.navigate({ routeName: ROUTE_VIDEO_PLAYER, params: { videoId } })
      }
    >
      {(scrollView) => (
        <>
          <AppViewDescription
            {...answer}
            data={viewDescription}
            componentByName={VacationVDComponentMap}
            selfRenderer={CustomSelfRenderer}
            scrollRef={scrollView}
            offset={-ZNKUtil.getAppBarHeight()}
            commonTrackingParams={trackingParams}
          />
          {!ZNKUtil.isObjectEmpty(feedViewDescription) && (
            <FeedViewDescription
              sections={[feedViewDescription as MerchandisingSection]}
              events={destinationFeedEvents}
            />
          )}
        </>
      )}
    </PlacePage>
  );
}

const destinationFeedEvents: FeedEvents = {
  onNavigate: (url: string) => deepLinkOpener.openURL(url),
};

Destination.navigationOptions = transparentHeaderWithBookmarkAndDestinationList;

export const DestinationPage = wrapScreen(Destination);
