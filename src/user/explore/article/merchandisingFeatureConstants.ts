/** The remote setting that says which pages draw merchandising by themselves, by the product's name. */
export const FC_NEW_MERCH_PRODUCTS = 'merchandising-feed-supported-product';
