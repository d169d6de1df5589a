import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { ROUTE_VACATION_LANDING_PAGE } from '@/vacation/root/vacationRouteNames';
import { VacationLandingPage } from './VacationLandingPage';

export const landingPageScreens: ScreenMap = {
  [ROUTE_VACATION_LANDING_PAGE]: deferScreen(() => VacationLandingPage),
};
