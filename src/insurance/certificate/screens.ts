import {
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_CERTIFICATE_2,
  ROUTE_INSURANCE_PRE_ISSUANCE,
} from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const certificateScreens: ScreenMap = {
  [ROUTE_INSURANCE_CERTIFICATE]: LaterPage,
  [ROUTE_INSURANCE_CERTIFICATE_2]: LaterPage,
  [ROUTE_INSURANCE_PRE_ISSUANCE]: LaterPage,
};
