import {
  ROUTE_DEBUG_SETTINGS,
  ROUTE_STD_BOOKING_FORM,
  ROUTE_VIDEO_PLAYER,
} from '@/shared/navigation/coreRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { deferScreen } from './deferScreen';

/** Every root offers these screens and hardly any opens one, so a module runs when its route is shown. */
export const globalRouteMap: ScreenMap = {
  [ROUTE_DEBUG_SETTINGS]: deferScreen(
    () => require('@/shared/screens/DebugSettingsScreen').DebugSettingsScreen,
  ),
  [ROUTE_STD_BOOKING_FORM]: deferScreen(
    () => require('@/booking-form/StandardizedBookingForm').default,
  ),
  [ROUTE_VIDEO_PLAYER]: deferScreen(() => require('./VideoPlayerScreen').VideoPlayerScreen),
};
