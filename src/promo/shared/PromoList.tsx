import { memo, type ReactElement, useCallback } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { useLatest } from '@/platform/useLatest';
import { PromoCard, type TrackPromo } from './PromoCard';
import { PromoLoadingView } from './PromoLoadingView';
import { constructPromoDate, formatPromoCardPrice } from './promoUtils';
import type { PromoListItem, PromoPages } from './usePromoPages';

interface PromoListProps {
  pages: PromoPages;
  /** Above the cards. */
  header?: ReactElement;
  onTrack: TrackPromo;
}

/** The cards of a list that goes on as its end comes near. */
export function PromoList({ pages, header, onTrack }: PromoListProps) {
  const latestOnTrack = useLatest(onTrack);
  // Stays the same, so that a further page draws its own cards alone.
  const track = useCallback<TrackPromo>(
    (...press) => latestOnTrack.current(...press),
    [latestOnTrack],
  );
  return (
    <FlatList
      testID="promo-cards"
      data={pages.items}
      keyExtractor={keyOf}
      renderItem={({ item }) => <PromoRow item={item} onTrack={track} />}
      ListHeaderComponent={header}
      ListFooterComponent={pages.isLoadingMore ? <PromoLoadingView /> : null}
      onEndReached={pages.loadMore}
      onEndReachedThreshold={0.5}
      initialNumToRender={15}
      maxToRenderPerBatch={10}
      windowSize={100}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const keyOf = ({ id }: PromoListItem) => id;

interface PromoRowProps {
  item: PromoListItem;
  onTrack: TrackPromo;
}

const PromoRow = memo(({ item, onTrack }: PromoRowProps) => (
  <PromoCard
    promoId={item.id}
    imageUrl={item.imageUrl}
    promoPeriodLabel={constructPromoDate(item.startTime, item.endTime)}
    minimumTransactionLabel={formatPromoCardPrice(item.minTransaction)}
    urlPath={item.urlPath}
    onTrack={onTrack}
  />
));

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: appResources.spacing.m },
});
