import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';

export interface AdditionalDataDisplay {
  /** Of the products that are booked. */
  productNames?: string[];
}

/** What the insurer of a product has asked for besides. */
export interface AdditionalData {
  answers?: ReusableComponentAnswer[];
}
