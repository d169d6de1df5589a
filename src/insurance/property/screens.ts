import { ROUTE_INSURANCE_HOME_PROTECTION } from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceHomeProtectionPage } from './InsuranceHomeProtectionPage';

export const propertyScreens: ScreenMap = {
  [ROUTE_INSURANCE_HOME_PROTECTION]: deferScreen(() => InsuranceHomeProtectionPage),
};
