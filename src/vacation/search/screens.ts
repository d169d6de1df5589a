import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { ROUTE_VACATION_REGION_DESTINATION_LIST_PAGE } from '@/vacation/root/vacationRouteNames';
import { VacationDestinationSearchPage } from './VacationDestinationSearchPage';

export const searchScreens: ScreenMap = {
  [ROUTE_VACATION_REGION_DESTINATION_LIST_PAGE]: deferScreen(() => VacationDestinationSearchPage),
};
