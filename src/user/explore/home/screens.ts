import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import {
  ROUTE_ORVEL_CATEGORY_PAGE,
  ROUTE_ORVEL_HOMEPAGE,
  ROUTE_ORVEL_MULTIPLE_CATEGORY_PAGE,
} from '@/user/explore/root/userRouteNames';
import { OrvelCategoryPage } from './OrvelCategoryPage';
import { OrvelHomepage } from './OrvelHomepage';
import { OrvelMultipleCategoryPage } from './OrvelMultipleCategoryPage';

export const homeScreens: ScreenMap = {
  [ROUTE_ORVEL_HOMEPAGE]: deferScreen(() => OrvelHomepage),
  [ROUTE_ORVEL_CATEGORY_PAGE]: deferScreen(() => OrvelCategoryPage),
  [ROUTE_ORVEL_MULTIPLE_CATEGORY_PAGE]: deferScreen(() => OrvelMultipleCategoryPage),
};
