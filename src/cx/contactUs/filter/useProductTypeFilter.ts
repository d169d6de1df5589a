import { useState } from 'react';
import type { TrackBySectionName } from '@/cx/contactUs/landing/useContactUsTracking';
import { EVENT_SOURCE, SECTION_NAME } from '@/cx/shared/cxConstants';

export interface ProductTypeFilterOptions {
  /** The products that the cards are filtered by now. */
  productTypeFilter: string[];
  trackFunctionBySectionName: TrackBySectionName;
  onDismiss: () => void;
  handleUpdateFilter: (products: string[]) => void;
}

/** The products that are ticked but not applied yet. */
export function useProductTypeFilter({
  productTypeFilter,
  trackFunctionBySectionName,
  onDismiss,
  handleUpdateFilter,
}: ProductTypeFilterOptions) {
  const [selectedFilter, setSelectedFilter] = useState(productTypeFilter);
  const [height, setHeight] = useState(0);

  const handleUpdateLocalFilter = (code: string) =>
    setSelectedFilter((selected) =>
      selected.includes(code) ? selected.filter((other) => other !== code) : [...selected, code],
    );

  function apply(eventSource: string, products: string[]) {
    trackFunctionBySectionName(SECTION_NAME.FILTER_TRAY, {
      eventSource,
      actionLabel: JSON.stringify({ productList: selectedFilter }),
    });
    handleUpdateFilter(products);
    onDismiss();
  }

  return {
    selectedFilter,
    height,
    isSaveButtonEnabled: selectedFilter.length > 0 || productTypeFilter.length > 0,
    setHeight,
    handleUpdateLocalFilter,
    handleResetFilter: () => apply(EVENT_SOURCE.RESET_FILTERED_PRODUCT, []),
    handleSaveFilter: () => apply(EVENT_SOURCE.SAVE_FILTERED_PRODUCT, selectedFilter),
  };
}
