import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { ROUTE_VACATION_DESTINATION_DETAILS } from '@/vacation/root/vacationRouteNames';
import { VacationDestinationDetailsPage } from './VacationDestinationDetailsPage';

export const detailsScreens: ScreenMap = {
  [ROUTE_VACATION_DESTINATION_DETAILS]: deferScreen(() => VacationDestinationDetailsPage),
};
