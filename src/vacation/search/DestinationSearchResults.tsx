import { useCallback, useState } from 'react';
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { PagesEnd } from '@/vacation/shared/PagesEnd';
import { VacationErrorView } from '@/vacation/shared/VacationErrorView';
import { VacationLoading } from '@/vacation/shared/VacationLoading';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import { vacationEventChooseDestination } from '@/vacation/shared/vacationTrackingEvents';
import { DestinationSearchNotFound } from './DestinationSearchNotFound';
import { type DestinationSearchProps, getEntryPoint } from './DestinationSearchProps';
import type { GeoSearchItem } from './destinationRequests';
import { GeoRow, getDestinationType } from './GeoRow';
import { useGeoSearch } from './useGeoSearch';

interface DestinationSearchResultsProps extends DestinationSearchProps {
  query: string;
}

/** The places that a text finds; where it finds none, some others. */
export function DestinationSearchResults({ query: text, ...page }: DestinationSearchResultsProps) {
  const search = useGeoSearch(text);
  const { query, items, isLoading, isEmpty, hasMore, error, loadMore, retry } = search;
  const isMoreExpected = search.isLoadingMore || !search.hasFailedToLoadMore;
  // The same recommendations stay while nothing is found.
  const [luck] = useState(() => Array.from({ length: 3 }, Math.random));

  const open = useOpeningPress((geo: GeoSearchItem) => {
    const { id, name, parentName, deepLink } = geo;
    page.onItemPress(deepLink);
    VacationTrackingHandler.trackEvent(
      vacationEventChooseDestination({
        pageName: page.pageName,
        geoId: page.geoId,
        geoName: page.geoName,
        entryPoint: getEntryPoint(page.geoId),
        searchKeyword: query,
        eventLabel: [id, name, getDestinationType(geo), parentName, deepLink].join(' - '),
      }),
    );
  });
  const renderGeo = useCallback<ListRenderItem<GeoSearchItem>>(
    ({ item }) => <GeoRow geo={item} query={query} onPress={open} />,
    [query, open],
  );

  if (isLoading) return <VacationLoading />;
  if (isEmpty) return <DestinationSearchNotFound {...page} query={query} luck={luck} />;
  if (error && items.length === 0) {
    return <VacationErrorView subject="destinations" error={error} retry={retry} />;
  }
  return (
    <ZNKCardView elevation="flat" style={styles.card}>
      <FlatList
        // Another text begins at the top.
        key={query}
        data={items}
        keyExtractor={getKey}
        renderItem={renderGeo}
        ListHeaderComponent={title}
        ListFooterComponent={
          hasMore ? <PagesEnd {...search} isLoadingMore={isMoreExpected} /> : null
        }
        ListFooterComponentStyle={styles.end}
        onEndReached={loadMore}
        onEndReachedThreshold={ZNKUtil.isIphoneX() ? 0.1 : 0.05}
        // However many are loaded, few are drawn.
        windowSize={7}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        bounces={false}
      />
    </ZNKCardView>
  );
}

const getKey = ({ id }: GeoSearchItem, index: number) => `${id}-${index}`;

const { spacing } = appResources;

const styles = StyleSheet.create({
  card: { flexShrink: 1, margin: spacing.xs },
  title: { height: 32, paddingTop: spacing.xs, paddingHorizontal: spacing.m },
  end: { padding: spacing.s },
});

const Title = () => (
  <ZNKText variant="title-3" ink="secondary" numberOfLines={1} style={styles.title}>
    {getText('vacation_region_destination_modal_result_section_title')}
  </ZNKText>
);
const title = <Title />;
