import {
  ROUTE_INSURANCE_FLIGHT_DELAY,
  ROUTE_INSURANCE_FLIGHT_DELAY_LIST,
} from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const flightDelayScreens: ScreenMap = {
  [ROUTE_INSURANCE_FLIGHT_DELAY]: LaterPage,
  [ROUTE_INSURANCE_FLIGHT_DELAY_LIST]: LaterPage,
};
