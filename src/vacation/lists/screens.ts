import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import {
  ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE,
  ROUTE_VACATION_REGION_THEME_PAGE,
} from '@/vacation/root/vacationRouteNames';

export const listScreens: ScreenMap = {
  [ROUTE_VACATION_REGION_THEME_PAGE]: LaterPage,
  [ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE]: LaterPage,
};
