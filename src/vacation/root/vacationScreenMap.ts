import { deferScreen } from '@/roots/deferScreen';
import { VideoPlayerScreen } from '@/roots/VideoPlayerScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { detailsScreens } from '@/vacation/details/screens';
import { galleryScreens } from '@/vacation/gallery/screens';
import { landingPageScreens } from '@/vacation/landingPage/screens';
import { listScreens } from '@/vacation/lists/screens';
import { mapScreens } from '@/vacation/map/screens';
import { placeScreens } from '@/vacation/place/screens';
import { searchScreens } from '@/vacation/search/screens';
import { ROUTE_VIDEO_PLAYER } from './vacationRouteNames';

/** Every page of the root by its route. */
export const vacationScreenMap: ScreenMap = {
  ...landingPageScreens,
  ...searchScreens,
  ...placeScreens,
  ...detailsScreens,
  ...listScreens,
  ...galleryScreens,
  ...mapScreens,
  [ROUTE_VIDEO_PLAYER]: deferScreen(() => VideoPlayerScreen),
};
