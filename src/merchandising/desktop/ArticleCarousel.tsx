import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { ItemFilters } from '../widgets/SectionFilterMobile';
import { useFilteredItems } from '../widgets/useFilteredItems';
import { WidgetImage } from '../widgets/WidgetImage';
import { NewTabLink } from './NewTabLink';
import { SlideStrip } from './SlideStrip';
import { withWidget } from './withWidget';

/** Articles side by side, which arrows move. Each opens in a tab of its own. */
function Articles({ items, filters, style }: WidgetProps) {
  const filtered = useFilteredItems(items, filters);
  return (
    <>
      <ItemFilters filtered={filtered} filterStyle={styles.filter} />
      <View style={styles.strip}>
        <SlideStrip
          key={filtered.activeFilter}
          visibleItems={Math.floor(Number(style?.properties?.visibleItems)) || 3}
          keepsArrows
          arrowOutset={-spacing.xs}
          arrowTop={80}
        >
          {filtered.activeItems.map((item) => (
            <ArticleCarouselCard key={item.id} {...item} />
          ))}
        </SlideStrip>
      </View>
    </>
  );
}

export const ArticleCarousel = withWidget(
  Object.assign(Articles, { displayName: 'ArticleCarousel' }),
);

function ArticleCarouselCard({ link, attributes = {} }: MerchandisingSectionItem) {
  const { title, image, bottomText, authorName } = attributes;
  return (
    <NewTabLink href={link} style={styles.card}>
      <View style={styles.picture}>
        <WidgetImage
          src={image}
          width="100%"
          height={PICTURE_HEIGHT}
          objectFit="cover"
          accessibilityLabel={title}
        />
      </View>
      <ZNKText variant="ui-small" ink="secondary" numberOfLines={1}>
        {bottomText}
      </ZNKText>
      <View style={styles.title}>
        <ZNKText variant="title-2" numberOfLines={2}>
          {title}
        </ZNKText>
      </View>
      {authorName ? (
        <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
          {authorName}
        </ZNKText>
      ) : null}
    </NewTabLink>
  );
}

const PICTURE_HEIGHT = 160;

const { border, elevation, spacing, typography } = appResources;

const styles = StyleSheet.create({
  filter: { marginBottom: 0 },
  /** The space beside each card lies outside the frame. */
  strip: { marginHorizontal: -spacing.xs },
  /** The strip cuts off a focus ring that stands outside. */
  card: { paddingHorizontal: spacing.xs, outlineOffset: -2 },
  picture: {
    ...elevation.container,
    height: PICTURE_HEIGHT,
    marginBottom: spacing.s,
    borderRadius: border.radius.default,
    overflow: 'hidden',
  },
  title: {
    height: 2 * typography.title2.lineHeight,
    marginTop: spacing.s,
    marginBottom: spacing.xs,
  },
});
