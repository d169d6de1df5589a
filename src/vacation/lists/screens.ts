import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import {
  ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE,
  ROUTE_VACATION_DESTINATION_INFO,
  ROUTE_VACATION_REGION_THEME_PAGE,
} from '@/vacation/root/vacationRouteNames';
import { VacationArticleAllListPage } from './articles/VacationArticleAllListPage';
import { VacationDestinationInfoScreen } from './info/DestinationInfoPage';
import { VacationRegionThemePage } from './theme/VacationRegionThemePage';

export const listScreens: ScreenMap = {
  [ROUTE_VACATION_REGION_THEME_PAGE]: deferScreen(() => VacationRegionThemePage),
  [ROUTE_VACATION_ARTICLE_ALL_LIST_PAGE]: deferScreen(() => VacationArticleAllListPage),
  [ROUTE_VACATION_DESTINATION_INFO]: deferScreen(() => VacationDestinationInfoScreen),
};
