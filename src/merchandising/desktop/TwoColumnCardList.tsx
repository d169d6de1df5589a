import type { WidgetProps } from '../WidgetProps';
import { ItemFilters } from '../widgets/SectionFilterMobile';
import { useFilteredItems } from '../widgets/useFilteredItems';
import { SlideStrip } from './SlideStrip';
import { TwoColumnCard } from './TwoColumnCard';
import { withWidget } from './withWidget';

/** Two offers with their prices side by side, which arrows move. */
function Cards(section: WidgetProps) {
  const filtered = useFilteredItems(
    section.items,
    section.filters,
    section.onLoadItemsWithFilter,
    section.sectionId,
  );
  return (
    <>
      <ItemFilters filtered={filtered} />
      <SlideStrip key={filtered.activeFilter} visibleItems={2}>
        {filtered.activeItems.map((item) => (
          <TwoColumnCard
            key={item.id}
            item={item}
            onContentSeen={() => section.onContentSeen?.(item)}
            onNavigate={section.onNavigate}
          />
        ))}
      </SlideStrip>
    </>
  );
}

export const TwoColumnCardList = withWidget(
  Object.assign(Cards, { displayName: 'TwoColumnCardList' }),
);
