import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import {
  ROUTE_VACATION_DESTINATION,
  ROUTE_VACATION_LANDMARK,
} from '@/vacation/root/vacationRouteNames';
import { DestinationPage } from './DestinationPage';
import { LandmarkPage } from './LandmarkPage';

export const placeScreens: ScreenMap = {
  [ROUTE_VACATION_DESTINATION]: deferScreen(() => DestinationPage),
  [ROUTE_VACATION_LANDMARK]: deferScreen(() => LandmarkPage),
};
