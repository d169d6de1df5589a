import type { TransactionStatus } from '@/cx/contactUs/data/bookingFilterEnums';

/** Which booking cards are shown. */
export interface CardFilter {
  transactionStatus: TransactionStatus;
  /** Product codes; none stands for all. */
  productType: string[];
}

export type SetCardFilter = (update: (filter: CardFilter) => CardFilter) => void;
