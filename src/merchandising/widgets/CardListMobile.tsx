import { StyleSheet, View } from 'react-native';
import { useTheme, ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import type { WidgetProps } from '../WidgetProps';
import { DescriptionObject } from './DescriptionObject';
import { ItemFilters } from './SectionFilterMobile';
import { TailButtonMobile } from './TailButtonMobile';
import { useFilteredItems } from './useFilteredItems';
import { WidgetImage } from './WidgetImage';

const descriptionVariants = {
  titleTextVariant: 'title-3',
  lineTextVariant: 'caption-micro',
} as const;

/** Texts on cards, below each other on a grey ground. */
export function CardListMobile({
  title,
  iconTitle,
  items,
  filters,
  tailButton: sectionTailButton,
  onContentClick,
  onLoadSubSection,
  onNavigate,
}: WidgetProps) {
  const theme = useTheme();
  const filtered = useFilteredItems(items, filters);
  const tailButton = filtered.activeTailButton ?? sectionTailButton;
  return (
    <View style={styles.section}>
      <View style={[styles.header, { backgroundColor: theme.lightPrimary }]}>
        <View style={styles.title}>
          <WidgetImage src={iconTitle} height={24} />
          <ZNKText style={styles.titleText}>{title}</ZNKText>
        </View>
        <ItemFilters
          filtered={filtered}
          containerStyle={styles.filters}
          filterStyle={styles.filter}
          activeFilterStyle={styles.activeFilter}
          defaultFilterStyle={{ borderWidth: 1, borderColor: theme.darkNeutral }}
        />
      </View>
      <View style={[styles.cards, { backgroundColor: theme.lightStain }]}>
        {filtered.activeItems.map((item) => (
          <TrackedAnchor
            key={item.id}
            href={item.link}
            linkType={item.linkType}
            onClick={() => onContentClick?.(item)}
            onNavigate={onNavigate}
          >
            <ZNKCardView style={styles.card}>
              {item.attributes?.descriptionObject ? (
                <DescriptionObject
                  attributes={item.attributes.descriptionObject}
                  style={item.style?.properties?.descriptionObjectStyle}
                  mode="OUTSIDE"
                  fallbackTextVariant={descriptionVariants}
                />
              ) : null}
            </ZNKCardView>
          </TrackedAnchor>
        ))}
        {tailButton && (
          <TailButtonMobile {...tailButton} onClick={onLoadSubSection} onNavigate={onNavigate} />
        )}
      </View>
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  section: { flexGrow: 1 },
  header: { paddingTop: spacing.l, paddingHorizontal: spacing.m },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  titleText: { flex: 1 },
  filters: { paddingHorizontal: 0, paddingVertical: spacing.m },
  filter: { marginBottom: 0 },
  activeFilter: { borderWidth: 1, borderColor: color.brandCoralReef },
  cards: { flexGrow: 1, padding: spacing.m },
  card: { marginBottom: spacing.m, padding: spacing.s },
});
