import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import { ROUTE_VACATION_LANDING_PAGE } from '@/vacation/root/vacationRouteNames';

export const landingPageScreens: ScreenMap = {
  [ROUTE_VACATION_LANDING_PAGE]: LaterPage,
};
