/** How the layers on an item's picture lie upon each other. */
export const ItemZIndexOrder = { actionComponent: 2, videoOverlay: 3, timeoutOverlay: 4 };

/** Of the labels on a picture, which nothing but an overlay covers. */
export const LABEL_Z_INDEX = 10;

/** A corner radius that makes any shape fully round. */
export const BORDER_RADIUS_ROUNDED = 9999;
