import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { ItemFilters } from '../widgets/SectionFilterMobile';
import { splitHighlighted } from '../widgets/splitHighlighted';
import { useFilteredItems } from '../widgets/useFilteredItems';
import { GridItem } from './GridItem';
import { withWidget } from './withWidget';

/** Tiles in rows of so many columns. The first one may stand above them, larger. */
function TileGrid(section: WidgetProps) {
  const { onContentSeen, onContentClick, onNavigate } = section;
  const filtered = useFilteredItems(section.items, section.filters);
  const { columns, ratio } = section.style?.properties ?? {};
  const { highlighted, others } = splitHighlighted(section, filtered.activeItems);
  const tile = (item: MerchandisingSectionItem) => ({
    item,
    onClick: () => onContentClick?.(item),
    onContentSeen,
    onNavigate,
  });
  return (
    <>
      {highlighted && (
        <View style={styles.highlighted}>
          <GridItem
            key={highlighted.id}
            {...tile(highlighted)}
            highlighted
            ratio="5:2"
            widthPercentage={72}
          />
        </View>
      )}
      <ItemFilters
        filtered={filtered}
        containerStyle={styles.filters}
        filterStyle={styles.filter}
      />
      <View style={styles.tiles}>
        {others.map((item) => (
          <GridItem
            key={item.id}
            {...tile(item)}
            ratio={ratio}
            widthPercentage={100 / (Number(columns) || 3)}
            additionalStyle={styles.tile}
          />
        ))}
      </View>
    </>
  );
}

export const Grid = withWidget(Object.assign(TileGrid, { displayName: 'Grid' }));

const { spacing } = appResources;

const styles = StyleSheet.create({
  highlighted: { alignItems: 'center', marginVertical: spacing.s },
  filters: { paddingHorizontal: 0, paddingVertical: spacing.m },
  filter: { marginBottom: 0 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing.s },
  tile: { padding: spacing.s },
});
