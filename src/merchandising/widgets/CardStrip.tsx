import { type ReactNode, useState } from 'react';
import { Animated, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { cardStart, restAtCards } from '@/kits/common/scroll/restAtCards';
import { ZNKLoadingIndicator } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { useLatest } from '@/platform/useLatest';
import { withVisibilityContainerMonitor } from '@/platform/visibility/VisibilityContainer';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { getHeightFromRatio } from './AspectRatioView';
import { WidgetImage } from './WidgetImage';

interface CardSize {
  width: number;
  /** Of the card's picture. */
  ratio: string;
}

interface CardStripProps {
  /** The widget's own properties. */
  section: WidgetProps;
  /** Those of the section's items that stand in the strip. */
  items: MerchandisingSectionItem[];
  renderCard: (item: MerchandisingSectionItem, size: CardSize) => ReactNode;
  /** Hears of all cards in view whenever they change, also when there are none any more. */
  onViewChange?: (inView: MerchandisingSectionItem[]) => void;
  /** The last card has come into view. */
  onEndReached?: () => void;
}

const { spacing } = appResources;

const Strip = withVisibilityContainerMonitor(FlatList<MerchandisingSectionItem>);

const keyOf = ({ merchandisingId, id }: MerchandisingSectionItem, place: number) =>
  `${merchandisingId}-${id ?? place}`;

/** The width of a section without its margins, and of a card when so many of them share it. */
export function useCardWidth({ style }: Pick<WidgetProps, 'style'>) {
  const fullWidth = useWindowDimensions().width - 2 * spacing.m;
  const visibleItems = Number(style?.properties?.visibleItems) || 1.5;
  return { fullWidth, cardWidth: (fullWidth - (visibleItems - 1) * spacing.s) / visibleItems };
}

/**
 * A row of cards that is swiped, and rests where a card begins. The section tells how many cards stand side by side,
 * whether the first or the last one is a square, and which picture lies behind the beginning. Give it the chosen filter
 * as `key`, and it begins anew with each:
 *
 *     <CardStrip
 *       key={activeFilter}
 *       section={props}
 *       items={activeItems}
 *       renderCard={(item, { width, ratio }) => <GridItemMobile item={item} width={width} ratio={ratio} />}
 *     />
 */
export function CardStrip({
  section,
  items,
  renderCard,
  onViewChange,
  onEndReached,
}: CardStripProps) {
  const { attributes = {}, style, isLoadingNextItems, onNavigate } = section;
  const { highlighted, indentItem, specialItemFront, specialItemBack } = attributes;
  const { cardWidth } = useCardWidth(section);
  const [indentOpacity] = useState(() => new Animated.Value(1));

  const hasIndent = Boolean(indentItem?.image);
  const cards = indentItem?.image
    ? [{ attributes: { backgroundImage: indentItem.image, itemType: 'INDENT_IMAGE' } }, ...items]
    : items;
  const last = cards.length - 1;
  const ratio = style?.properties?.ratio ?? '1:1';
  const sizeAt = (place: number): CardSize => {
    // The indent picture behind the first place is as wide as an ordinary card.
    const isSpecial =
      (place === 0 && specialItemFront && !hasIndent) || (place === last && specialItemBack);
    return isSpecial
      ? { width: getHeightFromRatio(cardWidth, ratio), ratio: '1:1' }
      : { width: cardWidth, ratio };
  };

  const latest = useLatest({ cards, onViewChange, onEndReached });
  const [reportView] = useState(() => {
    const inView = new Set<number>();
    let isWaiting = false;
    return (place: number, isVisible: boolean) => {
      if (isVisible) inView.add(place);
      else inView.delete(place);
      if (isWaiting) return;
      isWaiting = true;
      // All cards are looked at in one go.
      queueMicrotask(() => {
        isWaiting = false;
        const { cards, onViewChange, onEndReached } = latest.current;
        onViewChange?.(cards.filter((_, place) => inView.has(place)));
        if (inView.has(cards.length - 1)) onEndReached?.();
      });
    };
  });

  if (items.length === 0) return null;
  const inset = highlighted && !indentItem?.image ? 0 : spacing.m;
  return (
    <View>
      {indentItem?.image ? (
        <Animated.View style={[styles.indentPicture, { width: cardWidth, opacity: indentOpacity }]}>
          <WidgetImage src={indentItem.image} objectFit="cover" variant="rounded" />
        </Animated.View>
      ) : null}
      <Strip
        {...restAtCards(
          cards.map((_, place) => sizeAt(place).width + spacing.s),
          inset,
        )}
        keyboardShouldPersistTaps="handled"
        data={cards}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => {
          const size = sizeAt(index);
          return (
            <VisibilityMonitor
              onVisibilityChange={(isVisible) => reportView(index, isVisible)}
              style={[cardStart, styles.card]}
            >
              {indentItem?.image && index === 0 ? (
                <TrackedAnchor
                  href={indentItem?.link}
                  linkType={indentItem?.linkType}
                  onNavigate={onNavigate}
                  accessibilityLabel={section.title}
                  style={{ flexGrow: 1, width: size.width }}
                />
              ) : (
                renderCard(item, size)
              )}
            </VisibilityMonitor>
          );
        }}
        ListFooterComponent={
          isLoadingNextItems ? <ZNKLoadingIndicator style={styles.loading} /> : null
        }
        ListFooterComponentStyle={styles.footer}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          indentOpacity.setValue(1 - nativeEvent.contentOffset.x / cardWidth)
        }
        contentContainerStyle={[styles.content, { paddingLeft: inset }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  indentPicture: {
    position: 'absolute',
    top: 0,
    bottom: spacing.m,
    left: spacing.m,
    overflow: 'hidden',
    borderRadius: 8,
  },
  content: { minWidth: '100%', paddingRight: spacing.xxs, paddingBottom: spacing.m },
  card: { marginRight: spacing.s },
  footer: { justifyContent: 'center' },
  loading: { marginRight: spacing.m },
});
