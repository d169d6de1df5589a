import { Fragment } from 'react';
import { View } from 'react-native';
import { TransactionStatus } from '@/cx/contactUs/data/bookingFilterEnums';
import { KZDivider } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { FilterOptionRow } from './FilterOptionRow';
import type { StatusLabels } from './useFilterSection';

interface PurchaseStatusFilterTrayProps {
  /** The status that the cards are filtered by now. */
  purchaseStatusFilter: TransactionStatus;
  transactionStatusFilterList: StatusLabels;
  handleUpdateFilter: (status: TransactionStatus) => void;
}

/** Lets the customer choose one purchase status, of those that their bookings have. */
export function PurchaseStatusFilterTray({
  purchaseStatusFilter,
  transactionStatusFilterList: labels,
  handleUpdateFilter,
}: PurchaseStatusFilterTrayProps) {
  const options = [
    { label: getText('cx_contactus_all_status'), value: TransactionStatus.ALL },
    { label: labels[TransactionStatus.SUCCESS], value: TransactionStatus.SUCCESS },
    { label: labels[TransactionStatus.FAILED], value: TransactionStatus.FAILED },
  ].filter(({ label }) => label);

  return (
    <View accessibilityRole="radiogroup">
      {options.map(({ label, value }, index) => (
        <Fragment key={value}>
          {index > 0 && <KZDivider type="SUBTLE" />}
          <FilterOptionRow
            type={FilterOptionRow.Type.RADIO}
            filterType="purchase-status"
            index={index}
            label={label}
            selected={purchaseStatusFilter === value}
            onPress={() => handleUpdateFilter(value)}
          />
        </Fragment>
      ))}
    </View>
  );
}
