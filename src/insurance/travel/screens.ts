import {
  ROUTE_INSURANCE_FLIGHT_FORM,
  ROUTE_INSURANCE_FLIGHT_SCHENGEN_FORM,
  ROUTE_INSURANCE_VISA_PROTECTION_FORM,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceFlightForm } from './InsuranceFlightForm';
import { InsuranceFlightSchengenForm } from './InsuranceFlightSchengenForm';
import { InsuranceVisaProtectionForm } from './visa/InsuranceVisaProtectionForm';

export const travelScreens: ScreenMap = {
  [ROUTE_INSURANCE_FLIGHT_FORM]: deferScreen(() => InsuranceFlightForm),
  [ROUTE_INSURANCE_FLIGHT_SCHENGEN_FORM]: deferScreen(() => InsuranceFlightSchengenForm),
  [ROUTE_INSURANCE_VISA_PROTECTION_FORM]: deferScreen(() => InsuranceVisaProtectionForm),
};
