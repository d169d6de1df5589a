import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import {
  ROUTE_VACATION_DESTINATION,
  ROUTE_VACATION_LANDMARK,
} from '@/vacation/root/vacationRouteNames';

export const placeScreens: ScreenMap = {
  [ROUTE_VACATION_DESTINATION]: LaterPage,
  [ROUTE_VACATION_LANDMARK]: LaterPage,
};
