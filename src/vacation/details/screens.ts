import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import {
  ROUTE_VACATION_DESTINATION_DETAILS,
  ROUTE_VACATION_DESTINATION_INFO,
} from '@/vacation/root/vacationRouteNames';

export const detailsScreens: ScreenMap = {
  [ROUTE_VACATION_DESTINATION_DETAILS]: LaterPage,
  [ROUTE_VACATION_DESTINATION_INFO]: LaterPage,
};
