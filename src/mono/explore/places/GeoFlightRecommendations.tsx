/*
 * Asks for the cheapest flights to a list of places and draws them as cards in a row, after an
 * optional promotion. The first product supplies the origin and the dates for the whole row, while
 * the answer supplies destinations and prices. The row takes one of three forms: nothing without a
 * product, an empty row of fixed height without flights, and the full row once flights have come.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { FlightRecommendation } from '../exploreItems';
import { getCheapestFlightPrice } from '../geoDiscoveryApi';
import { PlaceRow } from './PlaceRow';
import { formatTravelDates, getFlightSearchLink } from './placeLinks';

/**
 * Shared by the empty row, the banner and the cards, so that the arrival of flights doesn't push
 * down what follows. Change it in one place or the page will jump.
 */
const HEIGHT = 80;

interface GeoFlightRecommendationsProps {
  /** All begin where and when the first one does. */
  productList?: FlightRecommendation[];
  promoBanner?: string;
  promoBannerDeeplink?: string;
}

/**
 * The cheapest flight to each of these places, behind a promotion. Where none is found the row stays empty: what
 * stands below it may be under a finger by then.
 */
export function GeoFlightRecommendations({
  productList = [],
  promoBanner,
  promoBannerDeeplink,
}: GeoFlightRecommendationsProps) {
  // Undefined for an empty list, which turns the query off and later ends the render.
  const [trip] = productList;
  const request = {
    originCode: trip?.origin,
    destinationCodeList: productList.map(({ destination }) => destination),
  };
  // The request is part of the key, so another origin or list of destinations is asked for
  // separately. An answer never goes stale while the row is mounted, and is dropped from the cache
  // once nothing uses it, so opening the page again fetches new prices.
  const { data: flights = [] } = useQuery({
    queryKey: ['explore-cheapest-flights', request],
    // Falls back to an empty array because a query function must not resolve to undefined.
    queryFn: async () => (await getCheapestFlightPrice(request))?.destinationList ?? [],
    enabled: trip !== undefined,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
  // Comes after the query because hooks have to run in the same order at each render.
  if (!trip) return null;
  // Covers waiting, failure and an empty answer alike. The promotion is held back too until there
  // are flights.
  if (flights.length === 0) return <PlaceRow minHeight={HEIGHT} />;

  const dates = formatTravelDates(trip, 'dd MMM', ' - ');
  // Missing names give way to codes: with neither name known, a trip from CGK to SPK reads "CGK →
  // SPK". The lines for the dates and the price are left out when there is nothing to put in them.
  return (
    <PlaceRow>
      {promoBanner && (
        <PressArea
          accessibilityRole="link"
          accessibilityLabel={getText('general_button_learn_more')}
          disabled={!promoBannerDeeplink}
          onPress={() => deepLinkOpener.openURL(promoBannerDeeplink)}
        >
          <ZNKImage source={{ uri: promoBanner }} style={styles.banner} />
        </PressArea>
      )}
      {flights.map(({ destinationCode, destinationShortName, cheapestPrice }, index) => (
        <PressArea
          // biome-ignore lint/suspicious/noArrayIndexKey: two flights may lead to one place, and none changes its own
          key={`${destinationCode}-${index}`}
          accessibilityRole="link"
          pressedOpacity={0.5}
          onPress={() => deepLinkOpener.openURL(getFlightSearchLink(trip, destinationCode))}
          style={styles.card}
        >
          <ZNKText variant="title-3" ink="white" numberOfLines={1} style={styles.route}>
            {`${trip.originGeoName ?? trip.origin} → ${destinationShortName ?? destinationCode}`}
          </ZNKText>
          {dates && (
            <ZNKText variant="ui-tiny" numberOfLines={1} style={styles.detail}>
              {`${dates},`}
            </ZNKText>
          )}
          {cheapestPrice && (
            <ZNKText variant="ui-tiny" numberOfLines={1} style={styles.detail}>
              {`${getText('explore_feed_geo_page_price_label')} `}
              <ZNKText variant="ui-tiny" ink="price">
                {currencyValueFormatter.format(cheapestPrice.currencyValue)}
              </ZNKText>
            </ZNKText>
          )}
        </PressArea>
      ))}
    </PlaceRow>
  );
}

const { border, color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  banner: { width: HEIGHT, height: HEIGHT, borderRadius: border.radius.default },
  card: {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spacing.s,
    borderLeftWidth: 4,
    borderColor: color.brand,
    borderRadius: 8,
    backgroundColor: color.uiDarkStain,
  },
  route: typography.weightMedium,
  detail: { color: color.uiLightSecondary },
});
