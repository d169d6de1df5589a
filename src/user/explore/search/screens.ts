import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import {
  ROUTE_ORVEL_SEARCH_PAGE,
  ROUTE_ORVEL_SEARCH_RESULT_PAGE,
} from '@/user/explore/root/userRouteNames';

export const searchScreens: ScreenMap = {
  [ROUTE_ORVEL_SEARCH_PAGE]: LaterPage,
  [ROUTE_ORVEL_SEARCH_RESULT_PAGE]: LaterPage,
};
