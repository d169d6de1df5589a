/*
 * Draws the top of a place's page: a map beside the title, the guide link and the interest button,
 * followed by whatever children the kind of place adds. The header data decides what is shown and
 * where a press on the map leads. Links are built by the helpers of `placeLinks`; the one to the
 * flight map goes through `useTrackedLink`, so that its click is reported, while the others are
 * opened directly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { geoLandingPageEvents } from '../geoLandingPageTracking';
import { GeoInterestButton } from './GeoInterestButton';
import type { PlaceHeaderProps } from './GeoLandingPage';
import { GeoPlaceMap, readPoint } from './GeoPlaceMap';
import { placeIcons } from './placeIcons';
import { getFlightMapLink, getNearbyPlacesLink, getTravelGuideLink } from './placeLinks';
import { useTrackedLink } from './useTrackedLink';

interface GeoHeaderCardProps extends PlaceHeaderProps {
  /**
   * Left out for countries and regions, whose map leads to flights instead of nearby places.
   */
  geoType?: 'landmark';
  /** What else the page tells of a place of this kind. */
  children?: ReactNode;
}

/** The top of a place's page: where it is, what it is, and the way to its travel guide. */
export function GeoHeaderCard({
  allQueryParams,
  isLoggedIn,
  headerData,
  geoType,
  children,
}: GeoHeaderCardProps) {
  // Called before the early return below, because a hook may not be skipped between renders.
  const openFlightMap = useTrackedLink();
  // Without header data the children aren't drawn either.
  if (ZNKUtil.isObjectEmpty(headerData)) return null;
  // The defaults stand in for undefined but not for null.
  const { title, subtitle = '', attributes = {} } = headerData;

  // The first flight alone decides where the map leads; with no recommendations it is undefined.
  const [flight] = attributes.flightRecommendation ?? [];
  const openNearbyPlaces = () => {
    // The point is read at the press, from the same attributes the map is drawn from.
    const { latitude, longitude } = readPoint(attributes);
    deepLinkOpener.openURL(getNearbyPlacesLink(latitude, longitude));
  };
  // A function when the first flight has an origin, otherwise a falsy value. That value may be an
  // empty string, which is why `|| undefined` follows where it is passed to the map.
  const openFlights =
    flight?.origin &&
    (() => openFlightMap(getFlightMapLink(flight), geoLandingPageEvents.geoLPClickMap()));

  // A landmark's map always opens nearby places, even if it has flights; another place without a
  // flight origin gets a map with no press handler. In the second line a subtitle "Bali" with the
  // type "Region" reads "Bali • Region", and without a type the bullet goes too.
  return (
    <View style={styles.section}>
      <View style={styles.card}>
        <GeoPlaceMap
          attributes={attributes}
          geoType={geoType}
          onPress={geoType === 'landmark' ? openNearbyPlaces : openFlights || undefined}
        />
        <View style={styles.info}>
          <ZNKText variant="title-2" ink="white" style={styles.title}>
            {title}
          </ZNKText>
          <ZNKText variant="ui-tiny" style={styles.subtitle}>
            {`${subtitle} ${attributes.type ? `• ${attributes.type}` : ''}`}
          </ZNKText>
          <PressArea
            accessibilityRole="link"
            pressedOpacity={0.5}
            onPress={() => deepLinkOpener.openURL(getTravelGuideLink(allQueryParams, title))}
            style={styles.guide}
          >
            <View style={styles.guideIcon}>
              <LineIcon
                width={20}
                height={20}
                accentColor={color.uiLightPrimary}
                path={placeIcons.book}
              />
            </View>
            <ZNKText
              variant="ui-small"
              ink="white"
              smartKey="explore_feed_geo_page_travel_guide_label"
              style={styles.guideText}
            />
          </PressArea>
          <GeoInterestButton headerData={headerData} isLoggedIn={isLoggedIn} />
        </View>
      </View>
      {children}
    </View>
  );
}

const { color, spacing, typography } = appResources;
/**
 * The guide's icon is 20 wide in a box of 24, which leaves 2 on each side.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: spacing.s, backgroundColor: color.uiDarkPrimary },
  card: { flexDirection: 'row', paddingHorizontal: spacing.m },
  info: { flex: 1, alignItems: 'flex-start', justifyContent: 'center' },
  title: typography.weightMedium,
  subtitle: { marginTop: spacing.xxs, color: color.uiLightSecondary },
  guide: { flexDirection: 'row', alignItems: 'center', marginVertical: spacing.xs },
  guideIcon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  guideText: { flexShrink: 1, marginLeft: spacing.xxs, textDecorationLine: 'underline' },
});
