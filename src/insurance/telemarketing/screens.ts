import { ROUTE_INSURANCE_TELEMARKETING } from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceTelemarketing } from './page/InsuranceTelemarketing';

export const telemarketingScreens: ScreenMap = {
  [ROUTE_INSURANCE_TELEMARKETING]: deferScreen(() => InsuranceTelemarketing),
};
