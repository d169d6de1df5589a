import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import { ROUTE_VACATION_STANDALONE_MAP } from '@/vacation/root/vacationRouteNames';

export const mapScreens: ScreenMap = {
  [ROUTE_VACATION_STANDALONE_MAP]: LaterPage,
};
