import {
  ROUTE_INSURANCE_FLIGHT_DELAY,
  ROUTE_INSURANCE_FLIGHT_DELAY_LIST,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceFlightDelayFlightList } from './flight-list/InsuranceFlightDelayFlightList';
import { InsuranceFlightDelay } from './InsuranceFlightDelay';

export const flightDelayScreens: ScreenMap = {
  [ROUTE_INSURANCE_FLIGHT_DELAY]: deferScreen(() => InsuranceFlightDelay),
  [ROUTE_INSURANCE_FLIGHT_DELAY_LIST]: deferScreen(() => InsuranceFlightDelayFlightList),
};
