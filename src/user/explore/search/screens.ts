/*
 * Maps the two search routes to their pages, each wrapped in a function for `deferScreen`, so that
 * a component is looked up only when its function runs.
 */
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import {
  ROUTE_ORVEL_SEARCH_PAGE,
  ROUTE_ORVEL_SEARCH_RESULT_PAGE,
} from '@/user/explore/root/userRouteNames';
import { OrvelSearchPage } from './OrvelSearchPage';
import { OrvelSearchResultPage } from './OrvelSearchResultPage';

export const searchScreens: ScreenMap = {
  [ROUTE_ORVEL_SEARCH_PAGE]: deferScreen(() => OrvelSearchPage),
  [ROUTE_ORVEL_SEARCH_RESULT_PAGE]: deferScreen(() => OrvelSearchResultPage),
};
