import { StyleSheet, View } from 'react-native';
import { CouponCard } from '../coupons/CouponCard';
import type { WidgetProps } from '../WidgetProps';
import { ItemFilters } from '../widgets/SectionFilterMobile';
import { useFilteredItems } from '../widgets/useFilteredItems';
import { WidgetImage } from '../widgets/WidgetImage';
import { SlideStrip } from './SlideStrip';
import { withWidget } from './withWidget';

/** Coupons side by side, which arrows move. */
function Coupons(section: WidgetProps) {
  const { sectionId, attributes, style, onContentClick, onContentSeen } = section;
  const filtered = useFilteredItems(
    section.items,
    section.filters,
    section.onLoadItemsWithFilter,
    sectionId,
  );
  const image = attributes?.indentItem?.image;
  return (
    <>
      <ItemFilters filtered={filtered} />
      <SlideStrip
        key={filtered.activeFilter}
        visibleItems={Number(style?.properties?.visibleItems)}
        indentPicture={
          image ? <WidgetImage src={image} width="100%" height="100%" objectFit="cover" /> : null
        }
      >
        {image ? <View /> : null}
        {filtered.activeItems.map((item) => (
          <CouponCard
            key={item.id}
            item={item}
            width="100%"
            onContentSeen={onContentSeen}
            onContentClick={() => onContentClick?.(item)}
            onNavigate={section.onNavigate}
            onCopyText={section.onCopyText}
            wrapperStyle={styles.card}
          />
        ))}
      </SlideStrip>
    </>
  );
}

export const CouponCarousel = withWidget(Object.assign(Coupons, { displayName: 'CouponCarousel' }));

const styles = StyleSheet.create({
  card: { flexGrow: 1, paddingHorizontal: 4, paddingBottom: 12 },
});
