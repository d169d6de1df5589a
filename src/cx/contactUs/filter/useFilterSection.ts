import { useMemo, useState } from 'react';
import { FilterType, TransactionStatus } from '@/cx/contactUs/data/bookingFilterEnums';
import type { ContactUsTransaction } from '@/cx/contactUs/data/contactUsData';
import type { TrackBySectionName } from '@/cx/contactUs/landing/useContactUsTracking';
import { EVENT_SOURCE, SECTION_NAME } from '@/cx/shared/cxConstants';
import { getText } from '@/localisation/i18nFacade';
import type { CardFilter, SetCardFilter } from './cardFilter';

/** How many different values make a filter worth showing. */
export const SHOW_FILTER_THRESHOLD = 2;

/** The display texts by status code. */
export type StatusLabels = Record<string, string | undefined>;
/** The products by code. */
export type ProductOptions = Record<string, { label?: string; iconUrl?: string }>;

export interface FilterSectionOptions {
  cardFilter: CardFilter;
  setCardFilter: SetCardFilter;
  /** All bookings, whatever the filter shows. */
  listTransaction: ContactUsTransaction[];
  trackFunctionBySectionName: TrackBySectionName;
  handleGotoFirstItem: () => void;
}

const openEvents = {
  [FilterType.TRANSACTION_STATUS]: EVENT_SOURCE.FILTER_PURCHASE_STATUS,
  [FilterType.PRODUCT_TYPE]: EVENT_SOURCE.FILTER_PRODUCT,
};

const statusEvents = {
  [TransactionStatus.ALL]: EVENT_SOURCE.CLICK_PURCHASE_ALL,
  [TransactionStatus.SUCCESS]: EVENT_SOURCE.CLICK_PURCHASE_SUCCESSFUL,
  [TransactionStatus.FAILED]: EVENT_SOURCE.CLICK_PURCHASE_PENDING,
};

/** What the customer can filter the booking cards by, and which of the two trays is open. */
export function useFilterSection({
  cardFilter,
  setCardFilter,
  listTransaction,
  trackFunctionBySectionName,
  handleGotoFirstItem,
}: FilterSectionOptions) {
  const [toggledFilter, setToggledFilter] = useState<FilterType | ''>('');

  const { transactionStatusFilterList, productTypeFilterList } = useMemo(() => {
    const statuses: StatusLabels = {};
    const products: ProductOptions = {};
    for (const { bookingData } of listTransaction) {
      const { transactionStatus, transactionStatusLabel, productType } = bookingData;
      // A booking without a status or a product can't be chosen by it.
      if (transactionStatus) statuses[transactionStatus] = transactionStatusLabel;
      if (productType) {
        products[productType] = {
          label: bookingData.productLabel,
          iconUrl: bookingData.productIcon,
        };
      }
    }
    return { transactionStatusFilterList: statuses, productTypeFilterList: products };
  }, [listTransaction]);

  const isWorthShowing = (options: object) => Object.keys(options).length >= SHOW_FILTER_THRESHOLD;
  const isShowTransactionStatusFilter = isWorthShowing(transactionStatusFilterList);
  const isShowProductTypeFilter = isWorthShowing(productTypeFilterList);

  const filters = [
    isShowTransactionStatusFilter && {
      label: getText('cx_contactus_purchase_status'),
      value: FilterType.TRANSACTION_STATUS,
      testId: 'button-filter-purchase-status',
    },
    isShowProductTypeFilter && {
      label: getText('cx_contactus_product_type'),
      value: FilterType.PRODUCT_TYPE,
      testId: 'button-filter-product-type',
    },
  ].filter((filter) => filter !== false);

  function handleToggleFilterSelect(kind: FilterType) {
    trackFunctionBySectionName(SECTION_NAME.HOME, { eventSource: openEvents[kind] });
    setToggledFilter(kind);
  }

  const handleCloseModal = () => setToggledFilter('');

  function handleSetCardFilter<Kind extends FilterType>(kind: Kind, value: CardFilter[Kind]) {
    setCardFilter((filter) => ({
      ...filter,
      [kind]: Array.isArray(value) ? [...value] : value,
    }));
    handleGotoFirstItem();
  }

  function handleUpdatePurchaseStatusFilter(status: TransactionStatus) {
    handleSetCardFilter(FilterType.TRANSACTION_STATUS, status);
    handleCloseModal();
    trackFunctionBySectionName(SECTION_NAME.FILTER_TRAY, { eventSource: statusEvents[status] });
  }

  return {
    toggledFilter,
    filters,
    isFilterActive: (kind: FilterType) => cardFilter[kind].length > 0,
    transactionStatusFilterList,
    productTypeFilterList,
    isShowFilterSection: isShowTransactionStatusFilter || isShowProductTypeFilter,
    isShowTransactionStatusFilter,
    isShowProductTypeFilter,
    handleToggleFilterSelect,
    handleCloseModal,
    handleSetCardFilter,
    handleUpdatePurchaseStatusFilter,
  };
}
