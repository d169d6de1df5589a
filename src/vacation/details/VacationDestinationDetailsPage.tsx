/*
 * Fetches the details of a place and lays them out as one scrolling page below a header. Page
 * reads the id from the navigation, runs the query and gives it to VacationQueryPage, whose child
 * function hands the answer to Details. That one draws the picture, texts, labels, photos and
 * climate. The sections report presses and swipes through callbacks, and Details makes a tracking
 * event of each, built on shared facts about the place.
 */
import { useQuery } from '@tanstack/react-query';
import { Animated, StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { DrawnLater } from '@/platform/DrawnLater';
import { HeaderStrip, useHeaderHeight } from '@/shared/navigation/headers/HeaderStrip';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ServiceError } from '@/shared/services/ServiceError';
import { transparentHeader } from '@/vacation/header/vacationHeaders';
import { ReadMoreHtmlText } from '@/vacation/shared/ReadMoreHtmlText';
import { useCollapsingHeader } from '@/vacation/shared/useCollapsingHeader';
import { VacationQueryPage } from '@/vacation/shared/VacationQueryPage';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  NAVIGATION_PARAM_VACATION_DESTINATION_DETAILS_PAGE_GEO_LOCATION_ID,
  UNSEEN_CURRENCY,
  VACATION_PRODUCT_NAME,
} from '@/vacation/shared/vacationConstants';
import {
  PARAM_VACATION_FUNNEL_SOURCE,
  TRIGGER_CHARACTER_LABEL,
  TRIGGER_DESTINATION_INFO_PAGE,
  vacationEventClickAttributionLink,
  vacationEventClickCharacterLabel,
  vacationEventClickContent,
  vacationEventClickImageGallery,
  vacationEventClickWeatherProviderLink,
  vacationEventCollapseDescription,
  vacationEventExpandDescription,
  vacationEventSeeAllGallery,
  vacationEventViewCharacterLabel,
} from '@/vacation/shared/vacationTrackingEvents';
import { CharacterLabelList } from './CharacterLabelList';
import { DestinationImageGridSection } from './DestinationImageGridSection';
import { type DestinationDetails, fetchDestinationDetails } from './detailsRequests';
import { FadedHeaderPicture } from './FadedHeaderPicture';
import { QuarterlyClimateWidget } from './QuarterlyClimateWidget';

/**
 * Taken off its handler and called on its own from here on, so it must not depend on this.
 */
const { trackEvent } = VacationTrackingHandler;

/** What a place is like: its character, its pictures, its weather through the year. */
function Page({ navigation }: NavigationProps) {
  // Undefined if the page was opened without it. The request is sent even so, and the events then
  // carry no id.
  const geoId = navigation.getParam<string | undefined>(
    NAVIGATION_PARAM_VACATION_DESTINATION_DETAILS_PAGE_GEO_LOCATION_ID,
  );
  // Of what is sent, only the place is in the key: another currency or funnel source alone does
  // not lead to a new request. A gcTime of 0 drops the answer once no page uses it, so that coming
  // back fetches it again.
  const query = useQuery<DestinationDetails, ServiceError>({
    queryKey: ['vacation/details', geoId],
    queryFn: () =>
      fetchDestinationDetails({
        currency: UNSEEN_CURRENCY,
        funnelSource: navigation.getParam<string | undefined>(PARAM_VACATION_FUNNEL_SOURCE),
        geoLocationId: geoId,
      }),
    gcTime: 0,
  });
  // The id and the navigation come after the spread, so a field of the same name in the answer
  // cannot replace them. Details has to be an element, not a plain call, for its hooks to belong
  // to it.
  return (
    <VacationQueryPage query={query} withNavigationHeader>
      {(details) => <Details {...details} geoId={geoId} navigation={navigation} />}
    </VacationQueryPage>
  );
}

interface DetailsProps extends DestinationDetails, NavigationProps {
  /** As the page was asked for; events tell this one. */
  geoId?: string;
}

function Details({ navigation, geoId, ...details }: DetailsProps) {
  // Two ids are in use here: geoLocationId comes with the answer and is what the gallery and the
  // climate ask with, while geoId came with the navigation and goes into events. Swapping them
  // would change what is requested or what is counted.
  const { geoLocationId, title, subTitle, description, assetUrls, characterScores } = details;
  // The header lies over the scrolling content, so its height is part of the padding at the top;
  // without that the title would begin beneath it.
  const headerHeight = useHeaderHeight();
  // The title must not be seen through the header.
  const { handleOnScroll, opacity } = useCollapsingHeader(TITLE_DISTANCE);
  const place = {
    geoId,
    geoName: title,
    geoType: details.geoRegionType,
    geoCountry: details.countryName,
    pageName: TRIGGER_DESTINATION_INFO_PAGE,
  };
  // Events of the description, the labels and the gallery take this one with the domain. Those of
  // an attribution link, a product and the weather provider take the plain place.
  const placeOfVacation = { ...place, domain: VACATION_PRODUCT_NAME };
  // Just the first picture counts. If there is no list, an empty one or no address in it, this is
  // undefined: then no picture is drawn, and the header strip gets no opacity that follows the
  // scrolling.
  const pictureUrl = assetUrls?.[0]?.url;
  // The picture is the first child and placed absolutely, so the texts after it are drawn on top
  // and the gap does not count it. It lies within the scrolled content and moves away with it.
  // Labels and photos are reported with index + 1, so the first is 1, whereas the first product
  // keeps 0. A label without a score is reported with 0.
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        onScroll={handleOnScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.content, { paddingTop: headerHeight + TITLE_DISTANCE }]}
      >
        {pictureUrl ? <FadedHeaderPicture url={pictureUrl} /> : null}
        <View style={styles.titles}>
          <ZNKText variant="title-1" accessibilityRole="header" style={styles.overPicture}>
            {title}
          </ZNKText>
          {subTitle ? (
            <ZNKText variant="ui-small" style={styles.overPicture}>
              {subTitle}
            </ZNKText>
          ) : null}
        </View>
        {description ? (
          <ReadMoreHtmlText
            style={styles.overPicture}
            containerStyle={styles.description}
            onCollapseStateChanged={(isCollapsed) =>
              trackEvent(
                isCollapsed
                  ? vacationEventCollapseDescription(placeOfVacation)
                  : vacationEventExpandDescription(placeOfVacation),
              )
            }
            onLinkPress={(link) =>
              trackEvent(vacationEventClickAttributionLink({ ...place, link }))
            }
          >
            {description}
          </ReadMoreHtmlText>
        ) : null}
        <CharacterLabelList
          geoName={title}
          characters={characterScores}
          itemClickable
          onCharacterPress={({ character, score = 0 }, index) =>
            trackEvent(
              vacationEventClickCharacterLabel({
                ...placeOfVacation,
                character,
                score,
                index: index + 1,
                entryPoint: LANDING_PAGE,
              }),
            )
          }
          onSwipeCharacter={({ character, score = 0 }) =>
            trackEvent(
              vacationEventViewCharacterLabel({
                ...placeOfVacation,
                character,
                score,
                entryPoint: 'modal',
              }),
            )
          }
          onCharacterItemPress={({ name, deeplink }, index) =>
            trackEvent(
              vacationEventClickContent({
                ...place,
                eventLabel: TRIGGER_CHARACTER_LABEL,
                section: JSON.stringify({
                  content: { contentName: name, contentPosition: index, link: deeplink },
                }),
              }),
            )
          }
        />
        <DrawnLater>
          <DestinationImageGridSection
            navigation={navigation}
            geoId={geoLocationId}
            geoName={title}
            images={details.miraboProductImages}
            onNavigateToGallery={({ imageUrl }, index) =>
              trackEvent(
                vacationEventClickImageGallery({
                  ...placeOfVacation,
                  index: index + 1,
                  entryPoint: LANDING_PAGE,
                  sections: JSON.stringify([{ content: [{ link: imageUrl }] }]),
                }),
              )
            }
            onCtaPressed={() => trackEvent(vacationEventSeeAllGallery(placeOfVacation))}
          />
          <QuarterlyClimateWidget
            geoId={geoLocationId}
            onOpenProviderLink={() => trackEvent(vacationEventClickWeatherProviderLink(place))}
          />
        </DrawnLater>
      </Animated.ScrollView>
      <HeaderStrip opacity={pictureUrl ? opacity : undefined} />
    </View>
  );
}

/**
 * Tells a press on the page, on a label or a photo, from the swipes through labels, which are
 * reported with "modal".
 */
const LANDING_PAGE = 'landing page';

/**
 * TITLE_DISTANCE serves twice, as the space above the title and as the distance given to
 * useCollapsingHeader. Both have to change together, or the title could reach the header before
 * the strip is ready for it.
 */
const { color, spacing } = appResources;
/** From the header to the title. */
const TITLE_DISTANCE = spacing.xl;
/**
 * The negative margin of the description equals the gap of the content and takes it back, so the
 * text follows the titles directly. Whoever changes one spacing has to change the other.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  content: { gap: spacing.l, paddingBottom: spacing.xl },
  titles: { gap: spacing.xxs, paddingHorizontal: spacing.m },
  /** Also a dark picture lets its text be read. */
  overPicture: {
    textShadowColor: color.uiLightPrimary,
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 8,
  },
  description: { marginTop: -spacing.l, backgroundColor: 'transparent' },
});

// Set before the page is wrapped, so wrapScreen gets it with its options in place, whenever it may
// read them.
Page.navigationOptions = transparentHeader;

export const VacationDestinationDetailsPage = wrapScreen(Page);
