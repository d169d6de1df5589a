import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { isWeb } from '@/platform/operatingSystem';
import type { MerchandisingSectionItem, Numeric } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { GridItemMobile } from './GridItemMobile';
import { MobileSection } from './MobileSection';
import { SkeletonBox } from './SkeletonBox';
import { splitHighlighted } from './splitHighlighted';
import { useFilteredItems } from './useFilteredItems';

const { spacing } = appResources;

/** An empty text gives no margin, not one of 0. */
const marginOf = (given: Numeric = '') => (given === '' ? undefined : Number(given));

/** Cards in rows of so many columns. The first one may stand above them, as wide as all. */
export function GridMobile(props: WidgetProps) {
  const { items, filters, onLoadItemsWithFilter, sectionId, style = {} } = props;
  const filtered = useFilteredItems(items, filters, onLoadItemsWithFilter, sectionId);
  const fullWidth = useWindowDimensions().width - 2 * spacing.m;

  const { ratio = '1:1', columns: givenColumns } = style.properties ?? {};
  const columns = Math.max(1, Math.floor(Number(givenColumns)) || 2);
  const sectionMargin = marginOf(style.sectionMargin);
  const itemMargin = marginOf(style.itemMargin) ?? spacing.s;
  const gap = isWeb() ? Math.floor(itemMargin) : spacing.s;
  const cellWidth = Math.floor((100 * (fullWidth - (columns - 1) * gap)) / columns) / 100;

  const { highlighted, others } = splitHighlighted(props, filtered.activeItems);
  const rows = Array.from({ length: Math.ceil(others.length / columns) }, (_, row) =>
    others.slice(row * columns, (row + 1) * columns),
  );

  const drawCard = (item: MerchandisingSectionItem, width: number, cardRatio: string) => (
    <GridItemMobile
      key={item.id}
      item={item}
      width={width}
      ratio={cardRatio}
      onContentSeen={props.onContentSeen}
      onContentClick={props.onContentClick}
      onNavigate={props.onNavigate}
      ActionComponent={props.ActionComponent}
    />
  );
  return (
    <MobileSection
      section={props}
      filtered={filtered}
      filterStyles={filterStyles}
      style={sectionMargin === undefined ? styles.section : { marginBottom: sectionMargin }}
    >
      {filtered.isLoading && <GridSkeletonMobile />}
      {filtered.activeItems.length > 0 && (
        <View style={styles.grid}>
          {highlighted && (
            <View style={[styles.row, { marginBottom: itemMargin }]}>
              {drawCard(highlighted, fullWidth, '16:9')}
            </View>
          )}
          {rows.map((row, place) => {
            const isLast = place === rows.length - 1;
            const marginBottom = isLast ? (sectionMargin ?? spacing.s) : itemMargin;
            return (
              <View key={row[0].id} style={[styles.row, { marginBottom }]}>
                {row.map((item) => drawCard(item, cellWidth, ratio))}
              </View>
            );
          })}
        </View>
      )}
    </MobileSection>
  );
}

/** Stands for the cards of a grid while they load. */
export function GridSkeletonMobile() {
  const width = (useWindowDimensions().width - 3 * spacing.m) / 2;
  return (
    <View style={styles.skeleton}>
      {[0, 1].map((row) => (
        <View key={row} style={styles.skeletonRow}>
          <SkeletonBox width={width} height={120} />
          <SkeletonBox width={width} height={120} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: spacing.m, paddingBottom: spacing.xxs },
  grid: { marginVertical: spacing.s, paddingHorizontal: spacing.s },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  skeleton: { paddingTop: spacing.s, paddingBottom: spacing.xl, paddingHorizontal: spacing.m },
  /** Each box brings the other half of the gap. */
  skeletonRow: { flexDirection: 'row', gap: spacing.m / 2, marginBottom: spacing.m },
});

const filterStyles = {
  containerStyle: { marginBottom: spacing.m },
  filterStyle: { marginBottom: 0 },
};
