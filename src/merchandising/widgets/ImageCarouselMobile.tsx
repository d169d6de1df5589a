import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { CardStrip, useCardWidth } from './CardStrip';
import { GridItemMobile } from './GridItemMobile';
import { MobileSection } from './MobileSection';
import { splitHighlighted } from './splitHighlighted';
import { useCardVideos } from './useCardVideos';
import { useFilteredItems } from './useFilteredItems';
import { WidgetSkeletonMobile } from './WidgetSkeletonMobile';

/** Image cards side by side, which are swiped. Their videos play while they are in view. */
export function ImageCarouselMobile(props: WidgetProps) {
  const { items, filters, onLoadItemsWithFilter, sectionId, style } = props;
  const filtered = useFilteredItems(items, filters, onLoadItemsWithFilter, sectionId);
  const { activeItems, activeFilter, underFilter } = filtered;
  const videos = useCardVideos();
  const { fullWidth } = useCardWidth(props);

  const { ratio = '1:1', itemWidthType } = style?.properties ?? {};
  const isOneCard = itemWidthType === 'FILL_PARENT';
  const { highlighted, others } = splitHighlighted(props, activeItems);
  const largeItem = isOneCard ? activeItems[0] : highlighted;

  const card = {
    onContentClick: (item: MerchandisingSectionItem) => props.onContentClick?.(underFilter(item)),
    onNavigate: props.onNavigate,
    ActionComponent: props.ActionComponent,
    NativeComponents: props.NativeComponents,
    subscribeVideoRef: videos.subscribe,
    unsubscribeVideoRef: videos.unsubscribe,
  };
  return (
    <MobileSection section={props} filtered={filtered} hasPictureTitle style={styles.section}>
      {largeItem && (
        <GridItemMobile
          {...card}
          key={largeItem.id}
          item={largeItem}
          width={fullWidth}
          ratio={isOneCard ? ratio : '2:1'}
          wrapperStyle={styles.highlighted}
        />
      )}
      {filtered.isLoading && <WidgetSkeletonMobile />}
      {!isOneCard && (
        <CardStrip
          key={activeFilter}
          section={props}
          items={others}
          renderCard={(item, size) => (
            <GridItemMobile {...card} {...size} item={item} wrapperStyle={styles.card} />
          )}
          onViewChange={(inView) => {
            videos.playOnly(inView);
            if (inView.length > 0) props.onContentSeen?.(inView.map(underFilter));
          }}
          onEndReached={() => props.onLoadNextItem?.(sectionId, activeFilter, props.endOfItems)}
        />
      )}
    </MobileSection>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  section: { paddingVertical: spacing.m },
  highlighted: { marginHorizontal: spacing.m, marginBottom: spacing.m },
  card: { flexGrow: 1 },
});
