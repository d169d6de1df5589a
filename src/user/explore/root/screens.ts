import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import { ROUTE_ABOUT_SCREEN } from './userRouteNames';

export const rootScreens: ScreenMap = {
  [ROUTE_ABOUT_SCREEN]: LaterPage,
};
