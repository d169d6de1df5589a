import {
  ROUTE_INSURANCE_FLIGHT_FORM,
  ROUTE_INSURANCE_FLIGHT_SCHENGEN_FORM,
  ROUTE_INSURANCE_VISA_PROTECTION_FORM,
} from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const travelScreens: ScreenMap = {
  [ROUTE_INSURANCE_FLIGHT_FORM]: LaterPage,
  [ROUTE_INSURANCE_FLIGHT_SCHENGEN_FORM]: LaterPage,
  [ROUTE_INSURANCE_VISA_PROTECTION_FORM]: LaterPage,
};
