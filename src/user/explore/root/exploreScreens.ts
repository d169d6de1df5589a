import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import {
  ROUTE_EMPTY_STATE_FOLLOWING_PAGE,
  ROUTE_EXPLORE_STORY_FEED,
  ROUTE_GEO_COUNTRY_LANDING_PAGE,
  ROUTE_GEO_LANDMARK_LANDING_PAGE,
  ROUTE_GEO_REGION_LANDING_PAGE,
  ROUTE_HASHTAG_CUSTOMIZE_PREFERENCE_PAGE,
  ROUTE_HASHTAG_DISCOVERY_PAGE,
  ROUTE_HASHTAG_LANDING_PAGE,
} from './userRouteNames';

/** The screens of explore, which the application also opens in roots of their own. */
export const exploreScreens: ScreenMap = {
  [ROUTE_EXPLORE_STORY_FEED]: LaterPage,
  [ROUTE_HASHTAG_LANDING_PAGE]: LaterPage,
  [ROUTE_HASHTAG_DISCOVERY_PAGE]: LaterPage,
  [ROUTE_HASHTAG_CUSTOMIZE_PREFERENCE_PAGE]: LaterPage,
  [ROUTE_EMPTY_STATE_FOLLOWING_PAGE]: LaterPage,
  [ROUTE_GEO_COUNTRY_LANDING_PAGE]: LaterPage,
  [ROUTE_GEO_LANDMARK_LANDING_PAGE]: LaterPage,
  [ROUTE_GEO_REGION_LANDING_PAGE]: LaterPage,
};
