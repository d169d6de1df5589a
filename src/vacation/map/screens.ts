import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { ROUTE_VACATION_STANDALONE_MAP } from '@/vacation/root/vacationRouteNames';
import { DiscoveryMapPage } from './DiscoveryMapPage';

export const mapScreens: ScreenMap = {
  [ROUTE_VACATION_STANDALONE_MAP]: deferScreen(() => DiscoveryMapPage),
};
