/* The screens of vacation. Tracking reports them by these names, so they stay as they are. */
export const ROUTE_VACATION_DESTINATION = 'Vacation/Destination';
export const ROUTE_VACATION_DESTINATION_DETAILS = 'Vacation/Destination/Details';
export const ROUTE_VACATION_DESTINATION_INFO = 'Vacation/Destination/Info';
export const ROUTE_VACATION_LANDING_PAGE = 'Vacation/LandingPage';
export const ROUTE_VACATION_LANDMARK = 'Vacation/Landmark';
/** Beside the route that every root has for videos. */
export const ROUTE_VIDEO_PLAYER = 'Core/VideoPlayer';
export const ROUTE_VACATION_REGION_THEME_PAGE = 'Vacation/RegionTheme';
export const ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE = 'Vacation/ArticleAll';
export const ROUTE_VACATION_REGION_DESTINATION_LIST_PAGE = 'Vacation/RegionDestinationList';
export const ROUTE_VACATION_DESTINATION_IMAGE_GALLERY_PAGE = 'Vacation/DestinationImageGallery';
export const ROUTE_VACATION_STANDALONE_MAP = 'Vacation/DiscoveryMaps';
