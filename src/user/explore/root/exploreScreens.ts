import { ExploreStoryFeedScreen } from '@/mono/explore/discovery/ExploreStoryFeedScreen';
import { EmptyStateFollowingPageScreen } from '@/mono/explore/hashtag/EmptyStateFollowingPageScreen';
import { HashtagCustomizePreferencePageScreen } from '@/mono/explore/hashtag/HashtagCustomizePreferencePageScreen';
import { HashtagDiscoveryPageScreen } from '@/mono/explore/hashtag/HashtagDiscoveryPageScreen';
import { HashtagLandingPageScreen } from '@/mono/explore/hashtag/HashtagLandingPageScreen';
import { GeoCountryLandingPage } from '@/mono/explore/places/GeoCountryLandingPage';
import { GeoLandmarkLandingPage } from '@/mono/explore/places/GeoLandmarkLandingPage';
import { GeoRegionLandingPage } from '@/mono/explore/places/GeoRegionLandingPage';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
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
  [ROUTE_EXPLORE_STORY_FEED]: deferScreen(() => ExploreStoryFeedScreen),
  [ROUTE_HASHTAG_LANDING_PAGE]: deferScreen(() => HashtagLandingPageScreen),
  [ROUTE_HASHTAG_DISCOVERY_PAGE]: deferScreen(() => HashtagDiscoveryPageScreen),
  [ROUTE_HASHTAG_CUSTOMIZE_PREFERENCE_PAGE]: deferScreen(
    () => HashtagCustomizePreferencePageScreen,
  ),
  [ROUTE_EMPTY_STATE_FOLLOWING_PAGE]: deferScreen(() => EmptyStateFollowingPageScreen),
  [ROUTE_GEO_COUNTRY_LANDING_PAGE]: deferScreen(() => GeoCountryLandingPage),
  [ROUTE_GEO_LANDMARK_LANDING_PAGE]: deferScreen(() => GeoLandmarkLandingPage),
  [ROUTE_GEO_REGION_LANDING_PAGE]: deferScreen(() => GeoRegionLandingPage),
};
