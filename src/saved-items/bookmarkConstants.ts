/** The key of the saved items in a root's store. */
export const BOOKMARK_REDUCER = 'BookmarkReducer';

export const BOOKMARK_INVENTORY_TYPE_ARTICLE = 'ARTICLE';
export const BOOKMARK_INVENTORY_TYPE_DESTINATION = 'DESTINATION';
export const BOOKMARK_INVENTORY_TYPE_LANDMARK = 'LANDMARK';

/** The feature control that says for which products items can be saved, and its property with their names. */
export const FC_BOOKMARK = 'saved-items-supported-product';
export const FC_BOOKMARK_SUPPORTED_PRODUCTS = 'supported-products';

export const BOOKMARK_STATUS_SUCCESS = 'SUCCESS';

/** The route parameters that tell the save button in a screen's header which item the screen shows. */
export const NAVIGATION_PARAMS_BOOKMARK_INVENTORY_ID = 'bookmark_inventory_id';
export const NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY = 'bookmark_inventory_category';
