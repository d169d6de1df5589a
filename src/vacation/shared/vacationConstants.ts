import {
  BOOKMARK_INVENTORY_TYPE_ARTICLE,
  BOOKMARK_INVENTORY_TYPE_DESTINATION,
  BOOKMARK_INVENTORY_TYPE_LANDMARK,
} from '@/saved-items/bookmarkConstants';

export const VACATION_PRODUCT_NAME = 'vacation';

/** The feature that lets customers save items of a type. */
export const FC_BOOKMARK_VACATION: Record<string, string | undefined> = {
  [BOOKMARK_INVENTORY_TYPE_ARTICLE]: 'saved-items-product-article',
  [BOOKMARK_INVENTORY_TYPE_DESTINATION]: 'saved-items-product-destination',
  [BOOKMARK_INVENTORY_TYPE_LANDMARK]: 'saved-items-product-landmark',
};

export const CAROUSEL_IMAGE = 'IMAGE';
export const CAROUSEL_VIDEO = 'VIDEO';

/* The route parameters by which the screens of vacation learn what to show. */
export const NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_GEO_LOCATION_ID =
  'vacationImageGalleryGeoLocationId';
export const NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_TITLE = 'vacationImageGalleryTitle';
export const NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_IMAGE_URL = 'vacationImageGalleryImageUrl';
export const NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_HIDE_CTA = 'vacationImageGalleryHideCta';
export const NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_SOURCE = 'vacationImageGallerySource';
/** Only screen views report it. */
export const NAVIGATION_PARAM_VACATION_LANDING_PAGE_REGION_ID = 'vacationLandingPageRegionId';
export const NAVIGATION_PARAM_VACATION_LANDMARK_PAGE_LANDMARK_ID = 'vacationLandmarkPageLandmarkId';
export const NAVIGATION_PARAM_VACATION_DESTINATION_PAGE_GEO_LOCATION_ID =
  'vacationDestinationPageGeoLocationId';
export const NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TITLE =
  'vacationDestinationInfoPageTitle';
export const NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_DATA =
  'vacationDestinationInfoPageData';
export const NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TYPE =
  'vacationDestinationInfoPageType';
export const NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TRACKING_PARAMS =
  'vacationDestinationInfoPageTrackingParams';
export const NAVIGATION_PARAM_VACATION_DESTINATION_DETAILS_PAGE_GEO_LOCATION_ID =
  'vacationDestinationDetailsPageGeoLocationId';
export const NAVIGATION_PARAM_VACATION_ARTICLE_GEO_ID = 'vacationArticleGeoId';

/** The backend wants a currency also for pages that show no price. */
export const UNSEEN_CURRENCY = 'IDR';

/** How many places a request asks for at once. */
export const DEFAULT_LIST_CONTENT_ITEM_COUNT = 10;

/** The best that a place can score for one side of its character. */
export const MAX_CHARACTER_LABEL_SCORE = 10;
