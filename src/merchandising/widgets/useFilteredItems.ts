import { useEffect, useEffectEvent, useState } from 'react';
import type {
  MerchandisingSectionItem,
  Numeric,
  SectionFilter,
  TailButtonSpec,
} from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';

export interface FilteredItems {
  /** The value of the chosen filter; null in a section that isn't filtered. */
  activeFilter: string | null;
  setActiveFilter: (value: string) => void;
  /** What to show, in the section's order. */
  activeItems: MerchandisingSectionItem[];
  /** What one can choose from, if anything. */
  filters?: SectionFilter[];
  /** Of the chosen filter. */
  activeTailButton: TailButtonSpec | null;
  /** An item as it is reported: with the filter under which it was shown. */
  underFilter: (item: MerchandisingSectionItem) => MerchandisingSectionItem;
  /** Nothing is there yet, but was asked for. */
  isLoading: boolean;
}

/** An offer may come again, with another filter or with the next page: it stands where it was, as it came last. */
const withoutRepeats = (items: MerchandisingSectionItem[]) => [
  ...new Map(items.map((item) => [item.id || item, item])).values(),
];

/**
 * The items of a section under the filter that is chosen, at first the first one. What isn't there yet is asked for
 * once at each choice. One filter alone doesn't count.
 */
export function useFilteredItems(
  items: MerchandisingSectionItem[] = [],
  sectionFilters: SectionFilter[] = [],
  loadItemsWithFilter?: WidgetProps['onLoadItemsWithFilter'],
  sectionId: Numeric = '',
): FilteredItems {
  const filters = sectionFilters.length > 1 ? sectionFilters : undefined;
  const [activeFilter, setActiveFilter] = useState(filters?.[0].value ?? null);

  const belongsTo = (value: string) => (item: MerchandisingSectionItem) =>
    item.filter?.includes(value) ?? false;
  const eligibleItems = filters
    ? items.filter((item) => filters.some(({ value }) => belongsTo(value)(item)))
    : items;
  const activeItems = withoutRepeats(
    activeFilter ? eligibleItems.filter(belongsTo(activeFilter)) : eligibleItems,
  );
  const isEmpty = activeItems.length === 0;

  const [awaitedFilter, setAwaitedFilter] = useState(
    isEmpty && loadItemsWithFilter ? activeFilter : undefined,
  );
  const loadFirstPage = useEffectEvent(async () => {
    if (!isEmpty || !loadItemsWithFilter) return;
    setAwaitedFilter(activeFilter);
    await loadItemsWithFilter(activeFilter, 1, sectionId);
    // Another one may have been chosen meanwhile.
    setAwaitedFilter((awaited) => (awaited === activeFilter ? undefined : awaited));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice asks anew.
  useEffect(() => {
    loadFirstPage();
  }, [activeFilter]);

  return {
    activeFilter,
    setActiveFilter,
    activeItems,
    filters,
    activeTailButton:
      (activeFilter && filters?.find(({ value }) => value === activeFilter)?.tailButton) || null,
    underFilter: (item) => (activeFilter ? { ...item, activeFilter } : item),
    isLoading: isEmpty && awaitedFilter === activeFilter,
  };
}
