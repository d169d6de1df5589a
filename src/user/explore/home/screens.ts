import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import {
  ROUTE_ORVEL_CATEGORY_PAGE,
  ROUTE_ORVEL_HOMEPAGE,
  ROUTE_ORVEL_MULTIPLE_CATEGORY_PAGE,
} from '@/user/explore/root/userRouteNames';

export const homeScreens: ScreenMap = {
  [ROUTE_ORVEL_HOMEPAGE]: LaterPage,
  [ROUTE_ORVEL_CATEGORY_PAGE]: LaterPage,
  [ROUTE_ORVEL_MULTIPLE_CATEGORY_PAGE]: LaterPage,
};
