import { ROUTE_INSURANCE_TELEMARKETING } from '@/insurance/root/insuranceRouteNames';
import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';

export const telemarketingScreens: ScreenMap = {
  [ROUTE_INSURANCE_TELEMARKETING]: LaterPage,
};
