/*
 * Draws the sections of a place as a list that moves with the collapsing header, or a scene
 * without posts when there are none. The feed hook supplies the sections along with the loading
 * and failure flags, which choose between the two. A press inside a section is reported as the end
 * of the session and then as a click.
 */
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { useCollapsingScene } from '../components/collapsingScene';
import { DiscoverySection } from '../components/DiscoverySection';
import { NoPostsScene } from '../components/NoPostsScene';
import type { TopicQuery } from '../exploreDiscoveryApi';
import type { DiscoverySectionInfo } from '../exploreItems';
import { geoLandingPageEvents as events, GeoLandingPageTracker } from '../geoLandingPageTracking';
import { useGeoDiscoveryFeed } from '../useDiscoveryFeeds';

const { track } = GeoLandingPageTracker;

/** A scene of a place's page: what is told of it, topic by topic. */
export function GeoDiscoveryTab({ allQueryParams }: { allQueryParams: TopicQuery }) {
  const { list, isLoading, isFailedFetchFeeds, refetch } = useGeoDiscoveryFeed(allQueryParams);
  // While loading, the list is drawn even when it is empty, with just the spinner in its footer.
  // Sections that are already there stay in view when more are being fetched.
  if (isLoading || list.length > 0) return <SectionList sections={list} isLoading={isLoading} />;
  // A retry is offered after a failure alone; an answer that is merely empty gets the scene
  // without one.
  return <NoPostsScene onRetry={isFailedFetchFeeds ? refetch : undefined} />;
}

interface SectionListProps {
  sections: DiscoverySectionInfo[];
  isLoading: boolean;
}

/**
 * The index is part of the key because two sections may share a deeplink, and equal keys would
 * confuse the list.
 */
const SectionList = ({ sections, isLoading }: SectionListProps) => (
  <Animated.FlatList
    {...useCollapsingScene()}
    data={sections}
    keyExtractor={({ deeplink }, index) => `${deeplink}-${index}`}
    renderItem={renderSection}
    initialNumToRender={5}
    maxToRenderPerBatch={6}
    updateCellsBatchingPeriod={100}
    windowSize={2}
    removeClippedSubviews
    ListFooterComponent={
      isLoading ? <ActivityIndicator size="small" color={color.uiDarkSecondary} /> : null
    }
  />
);

/**
 * Kept outside the component so that the list gets the same function at each render and need not
 * draw its rows anew for that reason.
 */
const renderSection = ({ item, index }: { item: DiscoverySectionInfo; index: number }) => (
  <View style={index === 0 ? styles.first : styles.next}>
    <DiscoverySection
      look="place"
      section={item}
      onOpenSection={() => {
        // The end of the session is reported before the click, an order the tests of the page rely
        // on. The click carries the position counted from 0.
        track(events.geoLPEndOfSession({ sessionEndReason: 'CLICK_SECTION' }));
        track(events.geoDiscoveryEventSectionClicked({ content: { ...item, index } }));
      }}
      onOpenContent={(content) => {
        track(events.geoLPEndOfSession({ sessionEndReason: 'CLICK_CONTENT' }));
        track(events.geoLPEventContentClicked({ content }));
      }}
    />
  </View>
);

/**
 * Stands below the components that use it, which works because they read it when they render,
 * after the module has loaded.
 */
const { color, spacing } = appResources;
const styles = StyleSheet.create({
  first: { marginTop: spacing.xs },
  next: { marginTop: spacing.l },
});
