import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { AboutPage } from './AboutPage';
import { ROUTE_ABOUT_SCREEN } from './userRouteNames';

export const rootScreens: ScreenMap = {
  [ROUTE_ABOUT_SCREEN]: deferScreen(() => AboutPage),
};
