import { ROUTE_INSURANCE_PRE_ISSUANCE } from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsurancePreIssuance } from './InsurancePreIssuance';

export const preIssuanceScreens: ScreenMap = {
  [ROUTE_INSURANCE_PRE_ISSUANCE]: deferScreen(() => InsurancePreIssuance),
};
