import { useCallback } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { Illustration } from '@/kits/common/pictures/Illustration';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { useLatest } from '@/platform/useLatest';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { usePages } from '@/shared/queries/usePages';
import { ROUTE_VACATION_LANDMARK } from '@/vacation/root/vacationRouteNames';
import { CenteredLoadingView } from '@/vacation/shared/CenteredLoadingView';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import { PagesEnd } from '@/vacation/shared/PagesEnd';
import { VacationErrorView } from '@/vacation/shared/VacationErrorView';
import { VacationFullScreenModal } from '@/vacation/shared/VacationFullScreenModal';
import {
  DEFAULT_LIST_CONTENT_ITEM_COUNT,
  NAVIGATION_PARAM_VACATION_LANDMARK_PAGE_LANDMARK_ID,
} from '@/vacation/shared/vacationConstants';
import type { LandmarkTag } from './LandmarkTagRow';
import { MorePlaceCard } from './MorePlaceCard';
import { fetchMorePlaces, type MorePlaceItem } from './placeRequests';

interface MorePlacesSheetProps {
  activeTag: LandmarkTag;
  landmarkId: string | number;
  landmarkName: string;
  geoLocation?: GeoPoint;
  isVisible: boolean;
  onClose: () => void;
}

/** The landmarks around one that share a tag with it. The list outlives the sheet, until there is another tag. */
export function MorePlacesSheet({
  activeTag,
  landmarkId,
  landmarkName,
  geoLocation,
  isVisible,
  onClose,
}: MorePlacesSheetProps) {
  const navigation = useNavigationCompat();
  const places = usePages({
    queryKey: ['vacation/morePlaces', landmarkId, activeTag.id],
    start: 1,
    fetchPage: (page) =>
      fetchMorePlaces({
        landmarkId,
        tag: activeTag.id,
        page,
        geoLocation,
        pageSize: DEFAULT_LIST_CONTENT_ITEM_COUNT,
      }),
    getItems: (answer) => answer.places,
    getNext: ({ hasMore }, pages) => (hasMore ? pages.length + 1 : null),
  });

  const open = (id: MorePlaceItem['landmarkId']) =>
    interactionHelpers.runAfterModalClose(onClose, () =>
      navigation.push(ROUTE_VACATION_LANDMARK, {
        [NAVIGATION_PARAM_VACATION_LANDMARK_PAGE_LANDMARK_ID]: id,
      }),
    );
  const latestOpen = useLatest(open);
  const renderPlace = useCallback<ListRenderItem<MorePlaceItem>>(
    ({ item }) => <MorePlaceCard place={item} onPress={(id) => latestOpen.current(id)} />,
    [latestOpen],
  );

  const { items, isLoading, isEmpty, error, loadMore, retry } = places;
  const renderContent = () => {
    if (isEmpty) return <NoPlaces onClose={onClose} />;
    if (isLoading) return <CenteredLoadingView />;
    if (items.length === 0) return <VacationErrorView error={error} retry={retry} />;
    return (
      <FlatList
        data={items}
        keyExtractor={getKey}
        renderItem={renderPlace}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={styles.list}
        ListFooterComponent={<PagesEnd {...places} />}
      />
    );
  };
  return (
    <VacationFullScreenModal
      isVisible={isVisible}
      onClose={onClose}
      title={activeTag.label}
      subtitle={getText('vacation_landmark_more_places_subtitle', { landmarkName })}
    >
      {renderContent()}
    </VacationFullScreenModal>
  );
}

const getKey = (_: MorePlaceItem, index: number) => `${index}`;

const NoPlaces = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.empty}>
    <Illustration
      width={100}
      height={100}
      accentColor={color.uiDarkSecondary}
      tint={tint}
      lines={[temple, glass]}
    />
    <ZNKText variant="title-2">{getText('vacation_more_places_empty_title')}</ZNKText>
    <ZNKText variant="ui-small" ink="secondary" style={styles.message}>
      {getText('vacation_more_places_empty_subtitle')}
    </ZNKText>
    <ZNKButton text={getText('vacation_more_places_empty_button')} onPress={onClose} />
  </View>
);

/* A temple, and a magnifying glass. */
const tint = 'M48 17l32 16v8H72v12a17 17 0 0 0-16 21H16v-8h8V41h-8v-8z';
const temple = 'M43 12L11 28v8h64v-8zM19 36v24M35 36v24M51 36v24M67 36v15M11 60h45.5M11 60v9h45.5';
const glass = 'M72 61.5a5 5 0 1 0 0 10 5 5 0 0 0 0-10zM75.7 70.2l3.3 3.3';

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  list: { paddingVertical: spacing.s, paddingHorizontal: spacing.m },
  empty: {
    alignItems: 'center',
    gap: spacing.xs,
    paddingTop: 150,
    paddingHorizontal: spacing.xxxxl,
  },
  message: { marginBottom: spacing.xs, textAlign: 'center' },
});
