import {
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_CERTIFICATE_2,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceCertificate2 } from './food/InsuranceCertificate2';
import { InsuranceCertificate } from './InsuranceCertificate';

export const certificateScreens: ScreenMap = {
  [ROUTE_INSURANCE_CERTIFICATE]: deferScreen(() => InsuranceCertificate),
  [ROUTE_INSURANCE_CERTIFICATE_2]: deferScreen(() => InsuranceCertificate2),
};
