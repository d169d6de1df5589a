import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { AspectRatioView } from '../widgets/AspectRatioView';
import type { ImageQuery } from '../widgets/imageProviderUrls';
import { ItemFilters } from '../widgets/SectionFilterMobile';
import { splitHighlighted } from '../widgets/splitHighlighted';
import { useFilteredItems } from '../widgets/useFilteredItems';
import { WidgetImage } from '../widgets/WidgetImage';
import { GridItem } from './GridItem';
import { SlideStrip } from './SlideStrip';
import { withWidget } from './withWidget';

interface ImageCarouselProps extends WidgetProps {
  /** Further wishes for the pictures. */
  imgixQuery?: ImageQuery;
}

const withoutQuery = (address?: string) => address?.split('?', 1)[0];

/** Tiles side by side, which arrows move. The first one may stand above them as a banner. */
function TileCarousel({ imgixQuery, ...section }: ImageCarouselProps) {
  const { attributes = {}, style, sectionId, onContentClick, onContentSeen, onNavigate } = section;
  const filtered = useFilteredItems(
    section.items,
    section.filters,
    section.onLoadItemsWithFilter,
    sectionId,
  );
  const { ratio, visibleItems } = style?.properties ?? {};
  const { activeItems, activeFilter } = filtered;
  const { highlighted, others } = splitHighlighted(section, activeItems);
  const { image, link, linkType } = attributes.indentItem ?? {};
  const tile = (item: MerchandisingSectionItem) => ({
    item,
    onClick: () => onContentClick?.(item),
    onContentSeen: () => onContentSeen?.(item),
    onNavigate,
  });
  return (
    <View style={styles.carousel}>
      <ItemFilters
        filtered={filtered}
        containerStyle={styles.filters}
        filterStyle={styles.filter}
      />
      {highlighted && (
        <GridItem
          {...tile(highlighted)}
          item={{
            ...highlighted,
            attributes: {
              ...highlighted.attributes,
              backgroundImage: withoutQuery(highlighted.attributes?.backgroundImage),
            },
          }}
          highlighted
          ratio="4:1"
        />
      )}
      <SlideStrip
        key={activeFilter}
        visibleItems={Number(visibleItems)}
        total={filtered.activeItems.length + (image ? 1 : 0)}
        onEndReached={() => section.onLoadNextItem?.(sectionId, activeFilter)}
        isLoadingNextItems={section.isLoadingNextItems}
        arrowOutset={0}
        indentPicture={
          image ? (
            <TrackedAnchor
              href={link}
              linkType={linkType}
              onNavigate={onNavigate}
              accessibilityLabel={section.title}
              style={styles.fill}
            >
              <WidgetImage src={image} width="100%" height="100%" />
            </TrackedAnchor>
          ) : null
        }
      >
        {image ? <AspectRatioView ratio={ratio} style={styles.slide} /> : null}
        {others.map((item) => (
          <View key={item.id} style={styles.slide}>
            <GridItem
              {...tile(item)}
              ratio={ratio}
              imgixQuery={imgixQuery}
              additionalStyle={styles.tile}
            />
          </View>
        ))}
      </SlideStrip>
    </View>
  );
}

export const ImageCarousel = withWidget(
  Object.assign(TileCarousel, { displayName: 'ImageCarousel' }),
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  /** The space beside each slide lies outside the frame. */
  carousel: { marginHorizontal: -spacing.xxs },
  filters: { paddingHorizontal: spacing.xxs, paddingVertical: spacing.m },
  filter: { marginBottom: 0 },
  fill: { flexGrow: 1 },
  slide: { flexGrow: 1, paddingVertical: spacing.xs, paddingHorizontal: spacing.xxs },
  tile: { flexGrow: 1, borderRadius: 10 },
});
