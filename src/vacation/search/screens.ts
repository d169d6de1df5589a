import type { ScreenMap } from '@/shared/navigation/types';
import { Tmp } from './Tmp';
import { ROUTE_VACATION_REGION_DESTINATION_LIST_PAGE } from '@/vacation/root/vacationRouteNames';

export const searchScreens: ScreenMap = {
  [ROUTE_VACATION_REGION_DESTINATION_LIST_PAGE]: Tmp,
};
