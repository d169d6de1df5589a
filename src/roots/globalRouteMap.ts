import { createElement } from 'react';
import {
  ROUTE_DEBUG_SETTINGS,
  ROUTE_STD_BOOKING_FORM,
  ROUTE_VIDEO_PLAYER,
} from '@/shared/navigation/coreRouteNames';
import type { ScreenComponent, ScreenMap } from '@/shared/navigation/types';

/** Every root offers these screens and hardly any opens one, so a module runs when its route is shown. */
export const globalRouteMap: ScreenMap = {
  [ROUTE_DEBUG_SETTINGS]: deferScreen(
    () => require('@/shared/screens/DebugSettingsScreen').DebugSettingsScreen,
  ),
  [ROUTE_STD_BOOKING_FORM]: deferScreen(
    () => require('@/booking-form/StandardizedBookingForm').StandardizedBookingForm,
  ),
  [ROUTE_VIDEO_PLAYER]: deferScreen(() => require('./VideoPlayerScreen').VideoPlayerScreen),
};

function deferScreen(load: () => ScreenComponent): ScreenComponent {
  return Object.defineProperty(
    (props: object) => createElement(load(), props),
    'navigationOptions',
    { get: () => load().navigationOptions },
  );
}
