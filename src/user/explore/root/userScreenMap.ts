import type { ScreenMap } from '@/shared/navigation/types';
import { articleScreens } from '@/user/explore/article/screens';
import { homeScreens } from '@/user/explore/home/screens';
import { previewScreens } from '@/user/explore/preview/screens';
import { searchScreens } from '@/user/explore/search/screens';
import { exploreScreens } from './exploreScreens';
import { rootScreens } from './screens';

/** Every screen of the root by its route. A link to a route without a screen opens the first of them. */
export const userScreenMap: ScreenMap = {
  ...rootScreens,
  ...articleScreens,
  ...homeScreens,
  ...searchScreens,
  ...exploreScreens,
  ...previewScreens,
};
