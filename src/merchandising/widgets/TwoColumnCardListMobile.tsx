/*
 * Renders a section of offer cards on mobile, with at most one highlighted card above the rest.
 * The section's items first go through useFilteredItems, and its active items are then split into
 * the highlighted one and the others, so both follow the chosen filter. The same filter result
 * goes to MobileSection, and it also decides whether a skeleton stands between the highlighted
 * card and the list.
 */
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { WidgetProps } from '../WidgetProps';
import { MobileSection } from './MobileSection';
import { SectionBackground } from './SectionBackground';
import { splitHighlighted } from './splitHighlighted';
import { TwoColumnCardMobile } from './TwoColumnCardMobile';
import { useFilteredItems } from './useFilteredItems';
import { WidgetSkeletonMobile } from './WidgetSkeletonMobile';

/** Offers with their prices, below each other. A picture of the section lies behind the cards alone. */
export function TwoColumnCardListMobile(props: WidgetProps) {
  const { items, filters, onLoadItemsWithFilter, sectionId, style = {} } = props;
  const { onContentSeen, onNavigate } = props;
  const filtered = useFilteredItems(items, filters, onLoadItemsWithFilter, sectionId);
  // The picture settings are taken out here, so MobileSection receives the style without
  // properties and the background is drawn only inside the box around the other cards.
  const { properties, ...titleStyle } = style;
  const { highlighted, others } = splitHighlighted(props, filtered.activeItems);
  // Only the cards in the list report that they were seen, each passing its item through
  // underFilter first; the highlighted card gets no such callback. With no other items the whole
  // box is left out, background included.
  return (
    <MobileSection
      section={{ ...props, style: titleStyle }}
      filtered={filtered}
      hasPictureTitle
      style={styles.section}
    >
      {highlighted && (
        <TwoColumnCardMobile
          item={highlighted}
          onNavigate={onNavigate}
          wrapperStyle={styles.highlighted}
        />
      )}
      {filtered.isLoading && <WidgetSkeletonMobile />}
      {others.length > 0 && (
        <View style={properties?.backgroundImage ? styles.pictureBox : styles.plainBox}>
          <SectionBackground image={properties?.backgroundImage} />
          {others.map((item) => (
            <TwoColumnCardMobile
              key={item.id}
              item={item}
              onContentSeen={() => onContentSeen?.(filtered.underFilter(item))}
              onNavigate={onNavigate}
              wrapperStyle={styles.card}
            />
          ))}
        </View>
      )}
    </MobileSection>
  );
}

const { border, spacing } = appResources;

/**
 * The overflow of pictureBox clips the background to its rounded corners.
 */
const styles = StyleSheet.create({
  section: { width: '100%', paddingVertical: spacing.m },
  highlighted: { marginHorizontal: spacing.m, marginBottom: spacing.m },
  plainBox: { paddingHorizontal: spacing.m },
  pictureBox: {
    marginHorizontal: spacing.m,
    paddingTop: spacing.s,
    paddingHorizontal: spacing.s,
    borderRadius: border.radius.default,
    overflow: 'hidden',
  },
  card: { marginRight: -spacing.xxs },
});
