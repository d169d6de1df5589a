/** The two filters of the booking cards. */
export const FilterType = {
  TRANSACTION_STATUS: 'transactionStatus',
  PRODUCT_TYPE: 'productType',
} as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** What the status filter looks for in a booking's status; every status contains the empty text. */
export const TransactionStatus = {
  ALL: '',
  SUCCESS: 'TRANSACTION_SUCCESS',
  FAILED: 'TRANSACTION_FAILED',
} as const;
export type TransactionStatus = (typeof TransactionStatus)[keyof typeof TransactionStatus];
